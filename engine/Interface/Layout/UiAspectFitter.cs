using System.Numerics;

namespace GameEngine;

/// <summary>Gives its rectangle a fixed aspect ratio, and a size that fits into its parent or covers it, depending on <see cref="Mode"/>.</summary>
public sealed class UiAspectFitter : UiFitter
{
    public UiAspectMode Mode
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    }

    /// <summary>The aspect ratio: width divided by height.</summary>
    public float Ratio
    {
        get;
        set
        {
            if (!(value > 0) || !float.IsFinite(value))
                return;
            field = value;
            MarkChanged();
        }
    } = 1;

    internal void OnParentResized()
    {
        if (Mode is UiAspectMode.FitInParent or UiAspectMode.CoverParent)
            MarkChanged();
    }

    private protected override Vector2 SizeFor(int axis)
    {
        var parent = UiRect.ParentRect.Size;
        var parentIsWider = parent.X > parent.Y * Ratio;
        return Mode switch
        {
            UiAspectMode.FitInParent => parentIsWider ? WithHeight(parent.Y) : WithWidth(parent.X),
            UiAspectMode.CoverParent => parentIsWider ? WithWidth(parent.X) : WithHeight(parent.Y),
            _ => UiRect.Size,
        };
    }

    private Vector2 WithWidth(float width) => new(width, width / Ratio);

    private Vector2 WithHeight(float height) => new(height * Ratio, height);
}
