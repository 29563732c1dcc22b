namespace GameEngine;

/// <summary>Cuts what stands below it to the shape of its graphic, for the eye and for the pointer.</summary>
public sealed class UiMask : UiPart
{
    /// <summary>Whether the mask's own graphic is drawn too.</summary>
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
