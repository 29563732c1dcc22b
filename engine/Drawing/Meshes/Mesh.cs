using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A surface of triangles, whose corners are in clockwise order as seen from the front.</summary>
public sealed class Mesh(string name = "") : EngineObject(name)
{
    private float _longestEdge;
    private int _longestEdgeVersion = -1;
    private int[][] _coarseTriangles = [];
    private int _coarseVersion = -1;
    private float _coarseDetail;
    private Bounds?[] _boneBounds = [];
    private int _boneBoundsVersion = -1;

    /// <summary>Creates a deep copy of a mesh.</summary>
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
    }

    public Vector3[] Positions { get; set; } = [];

    public Vector3[] Normals { get; set; } = [];

    public Vector2[] Uvs { get; set; } = [];

    /// <summary>Light map coordinates; empty if there are none.</summary>
    public Vector2[] SecondUvs { get; set; } = [];

    /// <summary>The colours of the vertices; empty if there are none.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>The bones that move each vertex; empty if the mesh is not skinned.</summary>
    public BoneWeight[] BoneWeights { get; set; } = [];

    /// <summary>The matrices from mesh space to the space of each bone in the rest pose.</summary>
    public Matrix4x4[] BindPoses { get; set; } = [];

    /// <summary>One index list for each submesh, with three indices per triangle.</summary>
    public int[][] Triangles { get; set; } = [[]];

    public Bounds Bounds { get; set; }

    /// <summary>Incremented by <see cref="Apply"/>, so that the GPU copy is updated.</summary>
    internal int Version { get; private set; }

    /// <summary>The length of the longest triangle edge, in the mesh's own space.</summary>
    internal float LongestEdge
    {
        get
        {
            if (_longestEdgeVersion != Version)
                _longestEdge = MeasureLongestEdge();
            _longestEdgeVersion = Version;
            return _longestEdge;
        }
    }

    /// <summary>The bounds of the vertices that each bone moves, in the mesh's own space; null for a bone that moves none.</summary>
    internal Bounds?[] BoneBounds
    {
        get
        {
            if (_boneBoundsVersion != Version)
                _boneBounds = MeasureBoneBounds();
            _boneBoundsVersion = Version;
            return _boneBounds;
        }
    }

    /// <summary>Publishes changes to the arrays and recomputes the bounds.</summary>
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

    /// <summary>Returns the triangles of each submesh, simplified so that details below a given size in the mesh's own space disappear.</summary>
    /// <remarks>Renderers of different scale share a mesh, so it keeps the finest triangles that any of them has asked for.</remarks>
    internal int[][] CoarseTriangles(float detail)
    {
        if (_coarseVersion == Version && _coarseDetail <= detail)
            return _coarseTriangles;
        // Round the detail down, so that a mesh whose size is animated is not simplified again in every frame.
        _coarseDetail = MathF.Pow(2, MathF.Floor(MathF.Log2(detail) * 2) / 2);
        _coarseVersion = Version;
        _coarseTriangles = MeshSimplifier.Simplify(this, _coarseDetail);
        return _coarseTriangles;
    }

    private Bounds?[] MeasureBoneBounds()
    {
        var all = new Bounds?[BindPoses.Length];
        for (var i = 0; i < BoneWeights.Length; i++)
        {
            var position = Positions[i];
            var weight = BoneWeights[i];
            Add(weight.Bone0, weight.Weight0);
            Add(weight.Bone1, weight.Weight1);
            Add(weight.Bone2, weight.Weight2);
            Add(weight.Bone3, weight.Weight3);

            void Add(int bone, float weight)
            {
                if (weight > 0 && bone < all.Length)
                    all[bone] = all[bone]?.With(position) ?? new Bounds(position, position);
            }
        }

        return all;
    }

    private float MeasureLongestEdge()
    {
        var longestSquared = 0f;
        foreach (var indices in Triangles)
        {
            for (var i = 0; i + 2 < indices.Length; i += 3)
            {
                var a = Positions[indices[i]];
                var b = Positions[indices[i + 1]];
                var c = Positions[indices[i + 2]];
                var longestHere = MathF.Max(Vector3.DistanceSquared(a, b), MathF.Max(Vector3.DistanceSquared(b, c), Vector3.DistanceSquared(c, a)));
                longestSquared = MathF.Max(longestSquared, longestHere);
            }
        }

        return MathF.Sqrt(longestSquared);
    }
}
