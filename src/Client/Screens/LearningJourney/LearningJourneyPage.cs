using System;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>Base of the journey's pages, each of which has one button.</summary>
public abstract class LearningJourneyPage(Scope scope) : Physical2D(scope)
{
    public event Action? OnClick;

    public override bool CanvasObject => true;

    public override bool IgnoreLayerChange => true;

    /// <summary>The rectangle that takes the size of the view.</summary>
    public virtual UiRect MainRectTransform => SceneObject.Get<UiRect>()!;

    /// <summary>Says whether this is the page in view.</summary>
    public virtual void SetFocused(bool focused)
    {
    }

    public void SetSizeAndParent(UiRect parentRectTransform, SceneObject contentParent)
    {
        SetParent(contentParent);
        MainRectTransform.Size = parentRectTransform.Size;
    }

    protected void Click() => OnClick?.Invoke();
}
