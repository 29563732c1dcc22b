using System.Collections.Generic;

namespace GameEngine;

/// <summary>Base of components that change the triangles of the image or text beside them.</summary>
public abstract class UiMeshEffect : UiPart
{
    /// <summary>Gets the triangles, six vertices for each quad in drawing order, and may replace them.</summary>
    public abstract void Modify(List<UiVertex> triangles);

    /// <summary>Has the triangles made anew after a setting has changed.</summary>
    protected void MarkChanged() => UiRect.Graphic?.Redraw();

    internal override void OnActivated()
    {
        base.OnActivated();
        MarkChanged();
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        MarkChanged();
    }
}
