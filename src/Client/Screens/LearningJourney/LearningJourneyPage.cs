using System;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>Base of the journey's pages, each of which has one button.</summary>
public abstract class LearningJourneyPage(Scope scope) : Physical(scope)
{
    public event Action? OnClick;

    public override bool CanvasObject => true;

    /// <summary>Says whether this is the page in view.</summary>
    public virtual void SetFocused(bool focused)
    {
    }

    protected void Click() => OnClick?.Invoke();
}
