/*
 * Rewrites the finished triangles of a graphic as four shifted, tinted copies followed by the
 * originals. The order in the list matters, since what comes later is drawn on top. Changing the
 * colour or the distance marks the graphic as changed, so that the effect is applied again.
 */
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws the image or text four times in one colour behind itself, once towards each corner.</summary>
public sealed class UiOutline : UiMeshEffect
{
    private Color _effectColor = new(0, 0, 0, 0.5f);
    private Vector2 _effectDistance = new(1, -1);

    public Color EffectColor
    {
        get => _effectColor;
        set
        {
            _effectColor = value;
            MarkChanged();
        }
    }

    /// <summary>In canvas units.</summary>
    public Vector2 EffectDistance
    {
        get => _effectDistance;
        set
        {
            _effectDistance = value;
            MarkChanged();
        }
    }

    public override void Modify(List<UiVertex> triangles)
    {
        // The copies are made from this array, as the list itself is emptied and refilled.
        var own = triangles.ToArray();
        triangles.Clear();
        triangles.EnsureCapacity(own.Length * 5);
        AddCopy(triangles, own, _effectDistance);
        // With the distance (1, -1) the four offsets are (1, -1), (1, 1), (-1, -1) and (-1, 1).
        AddCopy(triangles, own, _effectDistance * new Vector2(1, -1));
        AddCopy(triangles, own, _effectDistance * new Vector2(-1, 1));
        AddCopy(triangles, own, -_effectDistance);
        triangles.AddRange(own);
    }

    private void AddCopy(List<UiVertex> triangles, UiVertex[] own, Vector2 offset)
    {
        foreach (var original in own)
        {
            var vertex = original;
            vertex.Position += new Vector3(offset, 0);
            // Multiplying the alphas lets the outline fade with its graphic: 0.5 times a vertex
            // alpha of 0.5 gives 0.25.
            vertex.Color = _effectColor.WithAlpha(_effectColor.A * original.Color.A);
            triangles.Add(vertex);
        }
    }
}
