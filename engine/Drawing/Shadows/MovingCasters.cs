using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws the shadow casters that are not in the static shadow map, with no more triangles and draw calls than their shadows need.</summary>
internal sealed class MovingCasters(IGraphicsDevice device)
{
    /// <summary>The size of the smallest visible details: four texels of the shadow map, whose shadows are soft.</summary>
    private const float DetailMetres = ShadowView.MetresPerTexel * 4;

    /// <summary>The number of vertices from which a mesh is simplified.</summary>
    private const int MinVertices = 64;

    /// <summary>The smallest scale that is taken into account, because a scale of 0 would make the detail infinite.</summary>
    private const float MinScale = 0.01f;

    private int[] _indices = new int[1 << 14];
    private int _count;

    /// <summary>The casters to draw, which the caller adds.</summary>
    public DrawList List { get; } = new();

    /// <summary>Draws the list into the shadow map that the device has begun.</summary>
    public void Draw(in Matrix4x4 toClip)
    {
        CollectTriangles();
        device.SetView(new ViewValues { ToClip = toClip });
        if (List.Bones.Length > 0)
            device.SetBones(List.Bones);
        if (_count > 0)
            device.SetCulledIndices(_indices.AsSpan(0, _count));
        for (var i = 0; i < List.Count; i++)
        {
            if (List.Item(i).CulledIndexCount > 0)
                device.DrawShadowCaster(List.Item(i));
        }
    }

    /// <summary>Collects the simplified triangles of all casters. The submeshes of a renderer share the first one's draw call.</summary>
    private void CollectTriangles()
    {
        _count = 0;
        var first = -1;
        for (var i = 0; i < List.Count; i++)
        {
            ref var item = ref List.Item(i);
            if (item.Mesh == null || !ShadowCasters.Casts(item.Material))
                continue;
            if (first < 0 || !IsSameRenderer(item, List.Item(first)))
            {
                first = i;
                item.FirstCulledIndex = _count;
            }

            Add(TrianglesOf(item));
            ref var drawn = ref List.Item(first);
            drawn.CulledIndexCount = _count - drawn.FirstCulledIndex;
        }
    }

    /// <summary>Whether two items are submeshes of one renderer.</summary>
    private static bool IsSameRenderer(in DrawItem item, in DrawItem other) =>
        item.Mesh == other.Mesh && item.FirstBone == other.FirstBone && item.ToWorld == other.ToWorld && item.IsMirrored == other.IsMirrored;

    private int[] TrianglesOf(in DrawItem item)
    {
        var mesh = item.Mesh!;
        return mesh.Positions.Length < MinVertices
            ? mesh.Triangles[item.Submesh]
            : mesh.CoarseTriangles(DetailMetres / MathF.Max(ScaleOf(item), MinScale))[item.Submesh];
    }

    private float ScaleOf(in DrawItem item)
    {
        if (item.FirstBone < 0)
            return DrawList.LargestScale(item.ToWorld);
        // Characters are scaled as a whole, so the first bone has the scale of all.
        var rows = List.Bones.Slice(item.FirstBone * 3, 3);
        return MathF.Max(rows[0].AsVector3().Length(), MathF.Max(rows[1].AsVector3().Length(), rows[2].AsVector3().Length()));
    }

    private void Add(int[] triangles)
    {
        DrawList.Grow(ref _indices, _count + triangles.Length);
        triangles.CopyTo(_indices, _count);
        _count += triangles.Length;
    }
}
