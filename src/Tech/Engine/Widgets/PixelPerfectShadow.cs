using System.Collections.Generic;
using System.Numerics;
using Client.TeacherPlatform.Utility;
using EngineWidgets;
using GameEngine;

/// <summary>Draws the image or text beside it once more behind itself, in a colour of the teacher platform.</summary>
public class PixelPerfectShadow : UiMeshEffect
{
    private const float FurthestShadow = 600;

    public FontColour Color;

    /// <summary>Whether <see cref="effectColor"/> counts instead.</summary>
    public bool UseCustomColor;

    /// <summary>Whether an outline is as wide in pixels of the screen as it says, whatever the scale of the canvas.</summary>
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

    /// <summary>In canvas units.</summary>
    public Vector2 effectDistance
    {
        get => m_EffectDistance;
        set
        {
            var distance = Vector2.Clamp(value, new Vector2(-FurthestShadow), new Vector2(FurthestShadow));
            if (distance == m_EffectDistance)
                return;
            m_EffectDistance = distance;
            MarkChanged();
        }
    }

    /// <summary>Whether the shadow is as pale as what throws it.</summary>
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

    /// <summary>Puts one shadow for each offset below the triangles.</summary>
    protected void AddShadows(List<UiVertex> triangles, params System.ReadOnlySpan<Vector2> offsets)
    {
        var color = UseCustomColor ? m_EffectColor : TeacherPlatformColours.GetColor(Color);
        var own = CustomListPool<UiVertex>.Get();
        own.AddRange(triangles);
        triangles.Clear();
        triangles.EnsureCapacity(own.Count * (offsets.Length + 1));
        foreach (var offset in offsets)
        {
            foreach (var original in own)
            {
                var vertex = original;
                vertex.Position += new Vector3(offset, 0);
                vertex.Color = m_UseGraphicAlpha ? color.WithAlpha(color.A * original.Color.A) : color;
                triangles.Add(vertex);
            }
        }

        triangles.AddRange(own);
        CustomListPool<UiVertex>.Release(own);
    }
}
