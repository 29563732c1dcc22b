/*
 * Turns a pointer position along a line into a value between two limits and shows that value by
 * moving anchors. Presses and drags both go through Follow, which sets Value; its setter limits
 * the number, updates the picture and then raises Changed. Code that sets Value takes the same
 * path.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A value that is chosen by dragging a handle along a line.</summary>
public sealed class UiSlider : UiControl, IDrag
{
    private float _value;
    private float _min;
    private float _max = 1;

    public event Action<float>? Changed;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            // Brings the value inside the new limit, which can raise Changed. Show is still needed
            // after it, because the share moves even if the value stays: 5 is half of 0 to 10 but
            // a quarter of 0 to 20.
            Value = _value;
            Show();
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Value = _value;
            Show();
        }
    }

    public bool WholeNumbers { get; set; }

    /// <summary>Raises <see cref="Changed"/> when it really changes, in code too.</summary>
    public float Value
    {
        get => _value;
        set
        {
            if (float.IsNaN(value))
                return;
            // Rounding comes before limiting, so the result can't leave the range; if the limits
            // cross, the minimum wins.
            value = MathF.Max(_min, MathF.Min(_max, WholeNumbers ? MathF.Round(value) : value));
            if (_value == value)
                return;
            _value = value;
            // The handle is moved before the event, so listeners find value and picture in
            // agreement.
            Show();
            UiCalls.Raise(Changed, value, this);
        }
    }

    /// <summary>Moves along the rectangle of its parent.</summary>
    public UiRect? Handle { get; set; }

    /// <summary>Reaches from the beginning of its parent to the value.</summary>
    public UiRect? FilledPart { get; set; }

    /// <summary>
    /// An empty or reversed range counts as 0, which avoids dividing by zero.
    /// </summary>
    private float Share => _max > _min ? (_value - _min) / (_max - _min) : 0;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnDragBegin(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    internal override void CameAlive()
    {
        base.CameAlive();
        Show();
    }

    private void Follow(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable)
            return;
        // Measured along the handle's parent, because the handle's anchors are shares of that
        // rectangle.
        var line = Handle?.Transform.Parent?.UiRect ?? UiRect;
        if (line.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point || line.Rect.Width <= 0)
            return;
        // With the line from -50, 200 wide, a point at 50 gives (50 + 50) / 200 = 0.5, so 5 in a
        // range of 0 to 10. Points beyond the ends count as the ends.
        Value = float.Lerp(_min, _max, Math.Clamp((point.X - line.Rect.X) / line.Rect.Width, 0, 1));
    }

    private void Show()
    {
        if (Handle.Exists())
        {
            // Both anchors get the same x, so the handle moves without stretching; y stays as it
            // was set.
            Handle.AnchorMin = new Vector2(Share, Handle.AnchorMin.Y);
            Handle.AnchorMax = new Vector2(Share, Handle.AnchorMax.Y);
        }

        if (FilledPart.Exists())
            FilledPart.AnchorMax = new Vector2(Share, FilledPart.AnchorMax.Y);
    }
}
