using System.Collections.Generic;

namespace GameEngine;

/// <summary>The base class of components that modify the triangles of the image or text on the same object.</summary>
public abstract class UiMeshEffect : UiPart
{
    /// <summary>Modifies the triangles in place. Each quad has six vertices, and the quads are in drawing order.</summary>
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
