using System.Numerics;

namespace GameEngine;

/// <summary>The base class of components that resize their own rectangle during layout.</summary>
public abstract class UiFitter : UiPart
{
    /// <summary>Resizes the rectangle if it does not have the right size.</summary>
    internal void Fit(int axis)
    {
        if (!Enabled)
            return;
        var size = SizeFor(axis);
        if (size == UiRect.Size || !float.IsFinite(size.X) || !float.IsFinite(size.Y))
            return;
        using (UiLayout.SuppressMarking())
            UiRect.Size = size;
        UiLayout.HandleResize(UiRect);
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

    /// <summary>Returns the size that the rectangle should have, as far as it is known while this axis is laid out.</summary>
    private protected abstract Vector2 SizeFor(int axis);

    private protected void MarkChanged()
    {
        if (IsLive)
            UiLayout.Mark(UiRect);
    }
}
