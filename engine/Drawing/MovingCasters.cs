using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws the casters that move, in every frame, with no more triangles and draw calls than their shadows need.</summary>
internal sealed class MovingCasters(IGraphicsDevice device)
{
    /// <summary>Details below three texels of the shadow map do not show in its soft shadows.</summary>
    private const float DetailMetres = ShadowView.MetresPerTexel * 3;

    /// <summary>A mesh with fewer vertices is drawn as it is.</summary>
    private const int MinVertices = 64;

    /// <summary>Keeps the detail finite while something grows from nothing.</summary>
    private const float MinScale = 0.01f;

    private int[] _indices = new int[1 << 14];
    private int _count;

    /// <summary>The casters to draw. The caller fills it.</summary>
    public DrawList List { get; } = new();

    /// <summary>Draws the list into the shadow map that the device has begun.</summary>
    public void Draw(in Matrix4x4 toClip)
    {
        _count = 0;
        var last = -1;
        for (var i = 0; i < List.Count; i++)
        {
            ref var item = ref List.Item(i);
            if (item.Mesh == null || !ShadowCasters.Casts(item.Material))
                continue;
            if (last < 0 || !IsSameRenderer(item, List.Item(last)))
            {
                last = i;
                item.FirstCulledIndex = _count;
            }

            Add(TrianglesOf(item));
            ref var drawn = ref List.Item(last);
            drawn.CulledIndexCount = _count - drawn.FirstCulledIndex;
        }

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

    /// <summary>Whether two items are submeshes of one renderer. Shadows do not depend on the material, so they share a draw call.</summary>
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
