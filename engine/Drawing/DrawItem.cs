using System.Numerics;

namespace GameEngine;

/// <summary>One thing on a draw list: a part of a mesh, or triangles that were made for this frame.</summary>
internal struct DrawItem
{
    public Material Material;
    public DrawOrder Order;
    public DrawClip Clip;

    /// <summary>Null: triangles.</summary>
    public Mesh? Mesh;
    public int Submesh;
    public Matrix4x4 ToWorld;

    /// <summary>Where the bones of a skinned mesh begin; -1: none.</summary>
    public int FirstBone;

    /// <summary>The vertices of triangles, in the list before the upload, in the uploaded ones after it.</summary>
    public int FirstVertex;
    public int VertexCount;

    /// <summary>The textures that triangles choose from, within the list's pages.</summary>
    public int FirstPage;
    public int PageCount;

    public MaskUse MaskUse;

    /// <summary>Whether front faces run the other way round.</summary>
    public bool IsMirrored;

    /// <summary>Whether it lies on the picture, whatever the depth.</summary>
    public bool IsFlat;
    public Vector4 ProbeLight;
    public int LightMapIndex;
    public Vector4 LightMapPlace;

    /// <summary>Where the corners of a mesh's triangles begin among those that <see cref="TriangleCuller"/> chose; -1: all are drawn.</summary>
    public int FirstChosen;
    public int ChosenCount;

    public readonly int Triangles => (Mesh == null ? VertexCount : FirstChosen >= 0 ? ChosenCount : Mesh.Triangles[Submesh].Length) / 3;
}
