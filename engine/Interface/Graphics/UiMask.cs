namespace GameEngine;

/// <summary>Clips its children to the shape of its graphic. For the pointer, only the graphic's rectangle counts.</summary>
public sealed class UiMask : UiPart
{
    /// <summary>Whether the mask's own graphic is drawn.</summary>
    public bool ShowsGraphic { get; set; } = true;

    internal override void OnActivated()
    {
        base.OnActivated();
        UiRect.Mask = this;
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        if (UiRect.Mask == this)
            UiRect.Mask = null;
    }
}
