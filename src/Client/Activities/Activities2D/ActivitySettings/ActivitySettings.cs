using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.UI.sfx.Utility;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>The page on which it is chosen how a game is played. It shows buttons; what they mean is up to the game.</summary>
public abstract class ActivitySettings(ActivityMainLoop activity, bool showContinueButton) : Physical(activity)
{
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    private Color _continueColour;

    public event Action? OnContinueClicked;

    public enum ButtonType
    {
        Primary,
        Peripheral,
    }

    public List<ActivitySettingsButton> Buttons { get; } = [];

    public override bool CanvasObject => true;

    protected abstract SceneObject PrimaryButtonHolder { get; }

    protected abstract SceneObject PeripheralButtonHolder { get; }

    protected abstract UiButton ContinueButton { get; }

    /// <summary>Loads buttons and puts them into their rows, in this order.</summary>
    public IEnumerator AddButton(params ActivitySettingsButton[] buttons)
    {
        Buttons.AddRange(buttons);
        yield return NewBarrier([.. buttons.Select(button => SetDependant(button).NewCoroutine(button.Load))]);
        foreach (var button in buttons)
        {
            button.Instantiate();
            button.SetParentAndReset(button.Type == ButtonType.Primary ? PrimaryButtonHolder : PeripheralButtonHolder);
            button.OnPressed += () => FMODEvent.PlayOneShot(Scope, Sounds.sfx_ModeSelect);
        }
    }

    public void HighlightButton(ActivitySettingsButton button) => Buttons.ForEach(each => each.Highlight(each == button));

    public void SetContinueButtonInteractable(bool state)
    {
        ContinueButton.Interactable = state;
        ContinueButton.Get<UiImage>()!.Color = state ? _continueColour : Grey;
    }

    public void Continue()
    {
        OnContinueClicked?.Invoke();
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_ModeConfirm);
    }

    /// <summary>Who overrides it binds the page's parts first.</summary>
    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _continueColour = ContinueButton.Get<UiImage>()!.Color;
        ContinueButton.SceneObject.Active = showContinueButton;
        ContinueButton.Clicked += Continue;
    }
}
