using System.Collections.Generic;

namespace GameEngine;

/// <summary>The base class of components that modify the triangles of the image or text on the same object.</summary>
public abstract class UiMeshEffect : UiPart
{
    /// <summary>
    /// Modifies the triangles in place. They are in drawing order, and form quads of six vertices, except for those of a radially filled image.
    /// </summary>
    public abstract void Modify(List<UiVertex> triangles);

    /// <summary>Marks the triangles to be rebuilt. Call it after a setting has changed.</summary>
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
