using System;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>The base class of the pages of a learning journey, each of which has one main button.</summary>
public abstract class LearningJourneyPage(Scope scope) : Physical2D(scope)
{
    public event Action? OnClick;

    public override bool CanvasObject => true;

    public override bool IgnoreLayerChange => true;

    /// <summary>The rectangle that is resized to fill the view.</summary>
    public virtual UiRect MainRectTransform => SceneObject.Get<UiRect>()!;

    /// <summary>Called on all pages whenever one of them is chosen, even if it is the current one.</summary>
    /// <param name="focused">Whether this page was chosen.</param>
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
