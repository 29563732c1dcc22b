using System.Numerics;

namespace GameEngine;

/// <summary>One entry of a draw list: a submesh, or triangles generated for this frame.</summary>
internal struct DrawItem
{
    private const float LargeEdgeMetres = 4;

    public Material Material;
    public DrawOrder Order;
    public DrawClip Clip;

    /// <summary>Null for generated triangles.</summary>
    public Mesh? Mesh;

    public int Submesh;
    public Matrix4x4 ToWorld;

    /// <summary>The index of the first bone in the draw list; -1 if the mesh is not skinned.</summary>
    public int FirstBone;

    /// <summary>The index of the first generated vertex in the draw list. Sorting the list updates it.</summary>
    public int FirstVertex;

    public int VertexCount;

    /// <summary>Replaces the material's main texture; null keeps it.</summary>
    public Texture? Texture;

    /// <summary>Whether <see cref="Texture"/> is a glyph page, which holds distance fields instead of colours.</summary>
    public bool IsGlyphs;

    /// <summary>Whether a UI item is plain colour, whatever main texture its material has.</summary>
    public bool IsUntextured;

    /// <summary>Whether a UI item has no transparent pixel, so that it needs no blending.</summary>
    public bool IsSolid;

    /// <summary>The pixels of the target that this opaque item covers, the outermost ones perhaps only in part; empty for most items.</summary>
    public PixelArea OpaqueArea;

    /// <summary>The first index in <see cref="DrawList.HiddenAreas"/> at which an area of the same order is in front of this item.</summary>
    public int FirstAreaInFront;

    /// <summary>Whether the item adds to the UI mask that the item before it has drawn, instead of starting a new one.</summary>
    public bool ContinuesMask;

    /// <summary>The mesh's longest triangle edge in metres; 0 for generated triangles.</summary>
    public float LongestEdge;

    public MaskUse MaskUse;

    /// <summary>Whether the transform reverses the winding order.</summary>
    public bool IsMirrored;

    /// <summary>Whether the item stands in front of the camera's focus, so that a hole is left in it.</summary>
    public bool HidesFocus;

    /// <summary>Whether no shadow can fall on the item, because it lies outside the shadow map.</summary>
    public bool IsBeyondShadows;

    /// <summary>Whether the item is drawn without a depth test.</summary>
    public bool IgnoresDepth;

    public Vector4 ProbeLight;
    public int LightMapIndex;
    public Vector4 LightMapPlace;

    /// <summary>The start of this item in the list of <see cref="IGraphicsDevice.SetCulledIndices"/>; -1 if the whole submesh is drawn.</summary>
    public int FirstCulledIndex;

    public int CulledIndexCount;

    public DrawItem(Material material, DrawOrder order)
    {
        Material = material;
        Order = order;
        FirstBone = -1;
        FirstCulledIndex = -1;
        LightMapIndex = -1;
    }

    /// <summary>Whether the mesh has triangles that are too large for per-vertex fog, as terrain and walls have.</summary>
    public readonly bool HasLargeTriangles => LongestEdge > LargeEdgeMetres;

    /// <summary>The number of triangles that are drawn.</summary>
    public readonly int Triangles => IndexCount / 3;

    private readonly int IndexCount
    {
        get
        {
            if (Mesh == null)
                return VertexCount;
            return FirstCulledIndex >= 0 ? CulledIndexCount : Mesh.Triangles[Submesh].Length;
        }
    }
}
