namespace GameEngine;

/// <summary>Lets all elements on and below its object fade together, and take the pointer or not.</summary>
public sealed class UiGroup : UiPart
{
    /// <summary>Multiplies the alpha of each element.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the pointer can hit those elements that take it.</summary>
    public bool TakesPointer { get; set; } = true;

    internal override void OnActivated()
    {
        base.OnActivated();
        UiRect.Common = this;
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        if (UiRect.Common == this)
            UiRect.Common = null;
    }
}
