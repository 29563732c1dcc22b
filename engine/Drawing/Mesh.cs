using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A surface of triangles, which run clockwise as seen from the front.</summary>
public sealed class Mesh(string name = "") : EngineObject(name)
{
    public Vector3[] Positions { get; set; } = [];

    public Vector3[] Normals { get; set; } = [];

    public Vector2[] Uvs { get; set; } = [];

    /// <summary>Empty, or one for each vertex.</summary>
    public Color[] Colors { get; set; } = [];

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
