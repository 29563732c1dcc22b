namespace GameEngine;

/// <summary>Controls the opacity and the pointer input of all elements on and below its object.</summary>
public sealed class UiGroup : UiPart
{
    /// <summary>The factor by which each element's alpha is multiplied.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the pointer can hit the elements. Each must also allow it itself.</summary>
    public bool TakesPointer { get; set; } = true;

    internal override void OnActivated()
    {
        base.OnActivated();
        UiRect.Group = this;
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        if (UiRect.Group == this)
            UiRect.Group = null;
    }
}
