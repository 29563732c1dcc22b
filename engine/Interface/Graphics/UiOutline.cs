/*
 * A changed setting requests a redraw, and UiShape.Update then has Modify replace the graphic's
 * triangles with five sets of them.
 */
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Outlines an image or text by drawing four offset copies behind it.</summary>
public sealed class UiOutline : UiMeshEffect
{
    public Color EffectColor
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    } = new(0, 0, 0, 0.5f);

    /// <summary>The offset of the copies, in canvas units.</summary>
    public Vector2 EffectDistance
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    } = new(1, -1);

    public override void Modify(List<UiVertex> triangles)
    {
        // The vertices are kept here because the list is emptied and refilled in place.
        var own = triangles.ToArray();
        triangles.Clear();
        triangles.EnsureCapacity(own.Length * 5);
        // With the default distance (1, -1), the four offsets are (1, -1), (1, 1), (-1, -1) and
        // (-1, 1).
        AddCopy(triangles, own, EffectDistance);
        AddCopy(triangles, own, EffectDistance * new Vector2(1, -1));
        AddCopy(triangles, own, EffectDistance * new Vector2(-1, 1));
        AddCopy(triangles, own, -EffectDistance);
        // List order is drawing order, so the originals come last to cover the copies.
        triangles.AddRange(own);
    }

    private void AddCopy(List<UiVertex> triangles, UiVertex[] own, Vector2 offset)
    {
        foreach (var original in own)
        {
            var vertex = original;
            vertex.Position += new Vector3(offset, 0);
            // Multiplying the alphas fades the outline with its element: 0.5 on a vertex of 0.5
            // gives 0.25.
            vertex.Color = EffectColor.WithAlpha(EffectColor.A * original.Color.A);
            triangles.Add(vertex);
        }
    }
}
