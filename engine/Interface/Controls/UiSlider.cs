/*
 * Turns presses and drags of pointer button 0 into a number between Min and Max, and mirrors it in
 * the handle's horizontal anchors. Pointer input goes through SetValueFrom to the Value setter,
 * which stores the result, moves the handle and then raises Changed. Changing a bound runs the
 * same setter, so it can raise Changed too.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A horizontal slider, which sets a value by dragging a handle.</summary>
public sealed class UiSlider : UiControl, IDrag
{
    private float _value;

    public event Action<float>? Changed;

    public float Min
    {
        get;
        set
        {
            field = value;
            ApplyRange();
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            ApplyRange();
        }
    } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>The value. Any actual change raises <see cref="Changed"/>, including one from code.</summary>
    public float Value
    {
        get => _value;
        set
        {
            if (float.IsNaN(value))
                return;
            // Rounding precedes clamping, so a fractional bound can still be the result. Min is
            // applied last and wins over a smaller Max: with Min 5 and Max 1, 3 becomes 5.
            value = MathF.Max(Min, MathF.Min(Max, WholeNumbers ? MathF.Round(value) : value));
            if (_value == value)
                return;
            _value = value;
            UpdateHandle();
            SafeEvents.Raise(Changed, value, this);
        }
    }

    /// <summary>The handle, which moves along the rectangle of its parent.</summary>
    public UiRect? Handle
    {
        get;
        set
        {
            field = value;
            UpdateHandle();
        }
    }

    private float Fraction => Max > Min ? (Value - Min) / (Max - Min) : 0;

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        SetValueFrom(pointer);
    }

    public void OnDragBegin(PointerEvent pointer) => SetValueFrom(pointer);

    public void OnDrag(PointerEvent pointer) => SetValueFrom(pointer);

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        UpdateHandle();
    }

    private void SetValueFrom(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable)
            return;
        var track = Handle?.Transform.Parent?.UiRect ?? UiRect;
        if (track.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point || track.Rect.Width <= 0)
            return;
        // On a track that starts at -50 and is 200 wide, a point at 0 gives 0.25, or 2.5 in a
        // range of 0 to 10.
        Value = float.Lerp(Min, Max, Math.Clamp((point.X - track.Rect.X) / track.Rect.Width, 0, 1));
    }

    private void ApplyRange()
    {
        Value = _value;
        // Needed even if the value stays the same, because its fraction can change: 5 is at 0.5 of
        // 0 to 10, but at 0.25 of 0 to 20.
        UpdateHandle();
    }

    private void UpdateHandle()
    {
        if (!Handle.Exists())
            return;
        Handle.AnchorMin = new Vector2(Fraction, Handle.AnchorMin.Y);
        Handle.AnchorMax = new Vector2(Fraction, Handle.AnchorMax.Y);
    }
}
