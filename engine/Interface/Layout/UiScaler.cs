using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Sets the scale factor of the canvas on its object.</summary>
public class UiScaler : UiPart
{
    public UiScaleMode ScaleMode { get; set; }

    /// <summary>The canvas's scale factor in <see cref="UiScaleMode.ConstantPixels"/>.</summary>
    public float ScaleFactor
    {
        get;
        set
        {
            field = MathF.Max(0.01f, value);
            Apply();
        }
    } = 1;

    /// <summary>The screen size that the UI is designed for.</summary>
    public Vector2 ReferenceSize { get; set; } = new(Window.DesignWidth, Window.DesignHeight);

    public float ReferencePixelsPerUnit { get; set; } = Sprite.DefaultPixelsPerUnit;

    /// <summary>How <see cref="UiScaleMode.WithScreenSize"/> combines the width and the height.</summary>
    public UiMatchMode MatchMode { get; set; }

    /// <summary>The weight of the height in <see cref="UiMatchMode.WidthOrHeight"/>: with 0 only the width counts, with 1 only the height.</summary>
    public float MatchValue { get; set; }

    /// <summary>The size in pixels of the part of the screen that the canvas fills.</summary>
    protected virtual Vector2 ScreenSize => new(Window.Width, Window.Height);

    /// <summary>Updates the canvas. It runs automatically before layout in every frame.</summary>
    internal void Apply()
    {
        if (UiRect.OwnCanvas is not { } canvas)
            return;
        var factor = ScaleMode == UiScaleMode.WithScreenSize ? FactorFor(ScreenSize) : ScaleFactor;
        if (float.IsFinite(factor))
            canvas.ScaleFactor = factor;
        canvas.ReferencePixelsPerUnit = ReferencePixelsPerUnit;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        InterfaceModule.Current.Add(this);
        Apply();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        InterfaceModule.Current.Remove(this);
    }

    /// <summary>Returns the factor that scales the reference size to a screen size in pixels.</summary>
    private float FactorFor(Vector2 screen)
    {
        var ratio = screen / ReferenceSize;
        return MatchMode switch
        {
            UiMatchMode.Expand => MathF.Min(ratio.X, ratio.Y),
            UiMatchMode.Shrink => MathF.Max(ratio.X, ratio.Y),
            _ => MathF.Pow(2, float.Lerp(MathF.Log2(ratio.X), MathF.Log2(ratio.Y), MatchValue)),
        };
    }
}
