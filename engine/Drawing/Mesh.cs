using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A surface of triangles, which run clockwise as seen from the front.</summary>
public sealed class Mesh(string name = "") : EngineObject(name)
{
    /// <summary>A copy of everything.</summary>
    public Mesh(Mesh original) : this(original.Name)
    {
        Positions = [.. original.Positions];
        Normals = [.. original.Normals];
        Uvs = [.. original.Uvs];
        SecondUvs = [.. original.SecondUvs];
        Colors = [.. original.Colors];
        BoneWeights = [.. original.BoneWeights];
        BindPoses = [.. original.BindPoses];
        Triangles = Array.ConvertAll(original.Triangles, static triangles => (int[])triangles.Clone());
        Bounds = original.Bounds;
        Version = 1;
    }

    public Vector3[] Positions { get; set; } = [];

    public Vector3[] Normals { get; set; } = [];

    public Vector2[] Uvs { get; set; } = [];

    /// <summary>Places in the light map; empty where there is none.</summary>
    public Vector2[] SecondUvs { get; set; } = [];

    /// <summary>Empty, or one for each vertex.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>Empty, or one for each vertex.</summary>
    public BoneWeight[] BoneWeights { get; set; } = [];

    /// <summary>For each bone the way from the mesh to the bone as it stood when the mesh was bound.</summary>
    public Matrix4x4[] BindPoses { get; set; } = [];

    /// <summary>Three vertex numbers for each triangle, one list for each submesh.</summary>
    public int[][] Triangles { get; set; } = [[]];

    public Bounds Bounds { get; set; }

    /// <summary>Grows with every <see cref="Apply"/>, so that the graphics card's copy can follow.</summary>
    internal int Version { get; private set; }

    /// <summary>Makes the changed arrays visible and measures the bounds anew.</summary>
    public void Apply()
    {
        Version++;
        if (Positions.Length == 0)
            return;
        var bounds = new Bounds(Positions[0], Positions[0]);
        foreach (var position in Positions.AsSpan(1))
            bounds = bounds.With(position);
        Bounds = bounds;
    }
}
