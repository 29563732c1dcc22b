/*
 * Resizes its rectangle to a width-to-height ratio, based on one of its own sides or on the
 * parent's size. The setters and activation only mark the rectangle for layout, and only while the
 * component is live. Fit then computes the size and writes it.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>Keeps the proportions of its rectangle.</summary>
public sealed class UiAspectFitter : UiPart, IUiFitter
{
    private UiAspectMode _mode;
    private float _ratio = 1;

    public UiAspectMode Mode
    {
        get => _mode;
        set
        {
            _mode = value;
            Mark();
        }
    }

    /// <summary>Width divided by height.</summary>
    public float Ratio
    {
        get => _ratio;
        set
        {
            // Written as a negated comparison so that NaN is rejected too; Fit divides by the
            // ratio, which must stay positive and finite.
            if (!(value > 0) || !float.IsFinite(value))
                return;
            _ratio = value;
            Mark();
        }
    }

    void IUiFitter.Fit(int axis)
    {
        if (_mode == UiAspectMode.Free || !Enabled)
            return;
        var size = UiRect.Size;
        var parent = UiRect.ParentRect.Size;
        // With a 400 by 200 parent and ratio 1, this is true: FitInParent gives 200 by 200, the
        // default case 400 by 400, which covers the parent.
        var parentIsWider = parent.X > parent.Y * _ratio;
        var wanted = _mode switch
        {
            UiAspectMode.WidthDecides => new Vector2(size.X, size.X / _ratio),
            UiAspectMode.HeightDecides => new Vector2(size.Y * _ratio, size.Y),
            UiAspectMode.FitInParent => parentIsWider ? new Vector2(parent.Y * _ratio, parent.Y) : new Vector2(parent.X, parent.X / _ratio),
            _ => parentIsWider ? new Vector2(parent.X, parent.X / _ratio) : new Vector2(parent.Y * _ratio, parent.Y),
        };
        if (wanted == size)
            return;
        using (UiLayout.Quietly())
            UiRect.Size = wanted;
        UiLayout.NoteResized(UiRect);
    }

    internal override void Join(SceneObject owner)
    {
        base.Join(owner);
        UiRect.Fitter = this;
    }

    internal override void CameAlive()
    {
        base.CameAlive();
        Mark();
    }

    internal override void Gone()
    {
        base.Gone();
        // Another fitter may have joined since and taken the slot; it must stay registered.
        if (UiRect.Fitter == this)
            UiRect.Fitter = null;
    }

    private void Mark()
    {
        if (IsLive)
            UiLayout.Mark(UiRect);
    }
}
