using System.Numerics;

namespace GameEngine;

/// <summary>Base of the components that size their own rectangle during layout.</summary>
public abstract class UiFitter : UiPart
{
    /// <summary>Sizes the rectangle, if it is not as large as it should be.</summary>
    internal void Fit(int axis)
    {
        if (!Enabled)
            return;
        var size = SizeFor(axis);
        if (size == UiRect.Size || !float.IsFinite(size.X) || !float.IsFinite(size.Y))
            return;
        using (UiLayout.Quietly())
            UiRect.Size = size;
        UiLayout.NoteResized(UiRect);
    }

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
        UiRect.Fitter = this;
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        MarkChanged();
    }

    internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (UiRect.Fitter == this)
            UiRect.Fitter = null;
    }

    /// <summary>The size that the rectangle should have, as far as it is known when this axis is laid out.</summary>
    private protected abstract Vector2 SizeFor(int axis);

    private protected void MarkChanged()
    {
        if (IsLive)
            UiLayout.Mark(UiRect);
    }
}
