/*
 * Registers itself as the fitter of its rectangle, and the layout then calls Fit for one axis at a
 * time. Changing a mode or coming alive marks the rectangle for layout.
 */
namespace GameEngine;

/// <summary>Makes its rectangle as large as the content wants it.</summary>
public sealed class UiSizeFitter : UiPart, IUiFitter
{
    private UiFitMode _horizontal;
    private UiFitMode _vertical;

    public UiFitMode Horizontal
    {
        get => _horizontal;
        set
        {
            _horizontal = value;
            Mark();
        }
    }

    public UiFitMode Vertical
    {
        get => _vertical;
        set
        {
            _vertical = value;
            Mark();
        }
    }

    void IUiFitter.Fit(int axis)
    {
        var mode = axis == 0 ? _horizontal : _vertical;
        if (mode == UiFitMode.Free || !Enabled)
            return;
        var wish = UiLayout.Measure(UiRect, axis);
        var size = UiRect.Size;
        var wanted = mode == UiFitMode.Min ? wish.Min : wish.Preferred;
        // An equal size ends here without a notice of resizing, and an infinite or NaN wish never
        // reaches the rectangle.
        if (size[axis] == wanted || !float.IsFinite(wanted))
            return;
        size[axis] = wanted;
        // The size is set within the quiet scope, and the layout is told only after that scope has
        // ended.
        using (UiLayout.Quietly())
            UiRect.Size = size;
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
        // Another fitter may have taken the place since, and its registration must stay.
        if (UiRect.Fitter == this)
            UiRect.Fitter = null;
    }

    private void Mark()
    {
        // Changes made while not live are caught up by the Mark in CameAlive.
        if (IsLive)
            UiLayout.Mark(UiRect);
    }
}
