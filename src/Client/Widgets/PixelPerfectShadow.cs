using System.Collections.Generic;
using System.Numerics;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;

/// <summary>Draws a drop shadow behind the image or text on its object.</summary>
public class PixelPerfectShadow : UiMeshEffect
{
    private const float MaxDistance = 600;

    public FontColour Color;

    /// <summary>Whether to use <see cref="effectColor"/> instead of the colour that the field <c>Color</c> names.</summary>
    public bool UseCustomColor;

    /// <summary>Whether an outline's width is in screen pixels, regardless of the canvas scale.</summary>
    public bool PixelPerfectEnabled = true;

    private Color m_EffectColor = new(0, 0, 0, 0.5f);
    private Vector2 m_EffectDistance = new(1, -1);
    private bool m_UseGraphicAlpha = true;

    public Color effectColor
    {
        get => m_EffectColor;
        set
        {
            m_EffectColor = value;
            MarkChanged();
        }
    }

    /// <summary>The shadow's offset in canvas units.</summary>
    public Vector2 effectDistance
    {
        get => m_EffectDistance;
        set
        {
            var distance = Vector2.Clamp(value, new Vector2(-MaxDistance), new Vector2(MaxDistance));
            if (distance == m_EffectDistance)
                return;
            m_EffectDistance = distance;
            MarkChanged();
        }
    }

    /// <summary>Whether the shadow's alpha is multiplied by the graphic's. Not used at present.</summary>
    public bool useGraphicAlpha
    {
        get => m_UseGraphicAlpha;
        set
        {
            m_UseGraphicAlpha = value;
            MarkChanged();
        }
    }

    public override void Modify(List<UiVertex> triangles) => AddShadows(triangles, m_EffectDistance);

    /// <summary>Inserts a shadow copy of the triangles for each offset.</summary>
    protected void AddShadows(List<UiVertex> triangles, params System.ReadOnlySpan<Vector2> offsets)
    {
        var color = UseCustomColor ? m_EffectColor : TeacherPlatformColours.GetColor(Color);
        var originals = CustomListPool<UiVertex>.Get();
        originals.AddRange(triangles);
        triangles.Clear();
        triangles.EnsureCapacity(originals.Count * (offsets.Length + 1));
        foreach (var offset in offsets)
        {
            foreach (var original in originals)
            {
                var vertex = original;
                vertex.Position += new Vector3(offset, 0);
                vertex.Color = m_UseGraphicAlpha ? color.WithAlpha(color.A * original.Color.A) : color;
                triangles.Add(vertex);
            }
        }

        triangles.AddRange(originals);
        CustomListPool<UiVertex>.Release(originals);
    }
}
