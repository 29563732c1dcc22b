using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Assets.Scripts;

/// <summary>Stacks its active children with heights in whole canvas units, and gives one leftover screen pixel to each of the top ones.</summary>
/// <remarks>Not used at present.</remarks>
public sealed class CustomVerticalLayout : UiPart
{
    /// <summary>The gap between children, in screen pixels like <see cref="Padding"/>.</summary>
    public float Spacing;

    public UiPadding Padding;

    private readonly List<UiRect> _children = [];

    public float ElementHeight { get; private set; }

    /// <summary>The height that is divided among the children.</summary>
    public float TotalHeight { get; private set; }

    /// <summary>The heights of the children, from the top. The array has spare entries, which have no meaning, so that it rarely has to grow.</summary>
    public float[] FinalHeights { get; private set; } = new float[20];

    protected override void Wake() => UpdateLayout();

    protected override void EachFrame() => UpdateLayout();

    private void UpdateLayout()
    {
        FindChildren();
        if (_children.Count == 0)
            return;
        if (FinalHeights.Length < _children.Count)
            FinalHeights = new float[_children.Count];

        var pixel = 1 / (Canvas?.ScaleFactor ?? 1);
        TotalHeight = UiRect.Size.Y - pixel * (Spacing * (_children.Count - 1) + Padding.Vertical);
        ElementHeight = MathF.Floor(TotalHeight / _children.Count);
        var leftover = TotalHeight - ElementHeight * _children.Count;
        var position = new Vector2(Padding.Left, -Padding.Top) * pixel;
        for (var i = 0; i < _children.Count; i++)
        {
            var extra = MathF.Min(leftover, pixel);
            leftover -= extra;
            FinalHeights[i] = ElementHeight + extra;
            _children[i].AnchoredPosition = position;
            _children[i].SizeDelta = new Vector2(UiRect.Size.X - pixel * Padding.Horizontal, FinalHeights[i]);
            position.Y -= FinalHeights[i] + Spacing * pixel;
        }
    }

    private void FindChildren()
    {
        _children.Clear();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.Child(i).SceneObject;
            if (child.ActiveInScene && child.Get<UiRect>() is { } rect)
                _children.Add(rect);
        }
    }
}
