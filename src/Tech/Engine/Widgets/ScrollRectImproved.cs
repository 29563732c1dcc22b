using System;
using System.Numerics;
using GameEngine;

namespace Velmont.EngineUI;

/// <summary>A scroll view that can clamp its content to its bounds instead of overscrolling.</summary>
public sealed class ScrollRectImproved : UiScrollView
{
    /// <summary>Whether the content stops at its initial position and at <see cref="GetContentHeight"/>, without overscroll. Not used at present.</summary>
    public bool ClampToContentHeight;

    private Vector2 _initialPosition;
    private UiLayoutGroup? _layoutGroup;

    /// <summary>Returns the greatest y position of the content. Without a layout group it is the whole height of the content.</summary>
    public float GetContentHeight() => _layoutGroup.Exists()
        ? MathF.Max(_initialPosition.Y, _layoutGroup.Measure(1).Preferred - (Viewport ?? UiRect).Size.Y)
        : Content!.Size.Y;

    protected override void Wake()
    {
        if (Content is not { } content)
            return;
        _initialPosition = content.AnchoredPosition;
        _layoutGroup = content.Get<UiLayoutGroup>();
    }

    protected override void SetContentPosition(Vector2 position)
    {
        if (ClampToContentHeight && Vertical && Content.Exists())
            position.Y = MathF.Min(MathF.Max(position.Y, _initialPosition.Y), GetContentHeight());
        base.SetContentPosition(position);
    }
}
