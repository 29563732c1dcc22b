using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A value that is chosen by dragging a handle along a line.</summary>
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
            RangeChanged();
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            RangeChanged();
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
            value = MathF.Max(Min, MathF.Min(Max, WholeNumbers ? MathF.Round(value) : value));
            if (_value == value)
                return;
            _value = value;
            Show();
            UiCalls.Raise(Changed, value, this);
        }
    }

    /// <summary>The handle, which moves along its parent's rectangle.</summary>
    public UiRect? Handle { get; set; }

    /// <summary>The fill, which extends from the start of its parent to the value.</summary>
    public UiRect? FilledPart { get; set; }

    private float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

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

    internal override void OnActivated()
    {
        base.OnActivated();
        Show();
    }

    private void Follow(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !Interactable)
            return;
        var line = Handle?.Transform.Parent?.UiRect ?? UiRect;
        if (line.ScreenToLocal(pointer.Position, pointer.Camera) is not { } point || line.Rect.Width <= 0)
            return;
        Value = float.Lerp(Min, Max, Math.Clamp((point.X - line.Rect.X) / line.Rect.Width, 0, 1));
    }

    private void RangeChanged()
    {
        Value = _value;
        Show();
    }

    private void Show()
    {
        if (Handle.Exists())
        {
            Handle.AnchorMin = new Vector2(Share, Handle.AnchorMin.Y);
            Handle.AnchorMax = new Vector2(Share, Handle.AnchorMax.Y);
        }

        if (FilledPart.Exists())
            FilledPart.AnchorMax = new Vector2(Share, FilledPart.AnchorMax.Y);
    }
}
