using System.Numerics;

namespace GameEngine;

/// <summary>Moves content that is larger than its window, by drag and wheel, with elastic ends.</summary>
public class UiScrollView : UiPart, IDrag, IWheel
{
    public UiRect? Content { get; set; }

    /// <summary>The window; without one the view's own rectangle.</summary>
    public UiRect? Viewport { get; set; }

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    /// <summary>Whether the content goes on moving after the release.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>In canvas units per second, y up.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>From the lower left (0, 0) to the upper right (1, 1); beyond that while the content is pulled past its ends.</summary>
    public Vector2 NormalizedPosition { get; set; }

    public virtual void OnDragBegin(PointerEvent pointer)
    {
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
    }

    public virtual void OnDragEnd(PointerEvent pointer)
    {
    }

    public virtual void OnWheel(PointerEvent pointer)
    {
    }

    /// <summary>Puts the content at an anchored position; all movement comes through here.</summary>
    protected virtual void SetContentPosition(Vector2 position)
    {
        if (Content.Exists())
            Content.AnchoredPosition = position;
        UpdateBounds();
    }

    /// <summary>Measures window and content.</summary>
    protected void UpdateBounds()
    {
    }
}
