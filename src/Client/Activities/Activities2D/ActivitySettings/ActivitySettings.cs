using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Platform = Client.TeacherPlatform.TeacherPlatform;
using Sounds = Client.FMOD.Banks.UI.sfx.Utility;

namespace Client.Activities.Activities2D.ActivitySettings;

/// <summary>Base of the pages on which the mode of a game is chosen. A page only shows buttons, and the game gives them their meaning.</summary>
public abstract class ActivitySettings(ActivityMainLoop activity, bool showContinueButton) : Physical(activity)
{
    private Color _continueColour;
    private FMODEvent _clickSound = null!;
    private FMODEvent _continueSound = null!;

    public event Action? OnContinueClicked;

    public enum ButtonType
    {
        Primary,
        Peripheral,
    }

    /// <summary>All buttons, in the order in which they were added.</summary>
    public List<ActivitySettingsButton> Buttons { get; } = [];

    public override bool CanvasObject => true;

    protected abstract SceneObject PrimaryButtonHolder { get; }

    protected abstract SceneObject PeripheralButtonHolder { get; }

    protected abstract UiButton ContinueButton { get; }

    /// <summary>A routine that loads buttons and adds them to their rows in the given order.</summary>
    public IEnumerator AddButton(params ActivitySettingsButton[] buttons)
    {
        Buttons.AddRange(buttons);
        yield return NewBarrier([.. buttons.Select(button => SetDependant(button).NewCoroutine(button.LoadAndInstantiate))]);
        foreach (var button in buttons)
        {
            button.SetParentAndReset(button.Type == ButtonType.Primary ? PrimaryButtonHolder : PeripheralButtonHolder);
            button.OnPressed += () => _clickSound.Play(force: true);
        }
    }

    /// <summary>Highlights one button and no other.</summary>
    public void HighlightButton(ActivitySettingsButton button)
    {
        button.Highlight(true);
        foreach (var other in Buttons.Where(other => other != button))
            other.Highlight(false);
    }

    public void SetContinueButtonInteractable(bool state)
    {
        if (ContinueButton.Interactable == state)
            return;
        ContinueButton.Interactable = state;
        ContinueButton.Get<UiImage>()!.Color = state ? _continueColour : ActivitySettingsButton.Grey;
    }

    public void Continue()
    {
        OnContinueClicked?.Invoke();
        _continueSound.Play(force: true);
    }

    protected override IEnumerator LoadInternal()
    {
        _clickSound = new FMODEvent(Sounds.sfx_ModeSelect, Scope);
        _continueSound = new FMODEvent(Sounds.sfx_ModeConfirm, Scope);
        yield return NewBarrier(_clickSound.Loading, _continueSound.Loading);
    }

    /// <summary>Prepares the page. Overrides must bind their layout before they call this method.</summary>
    protected override void PostInstantiate()
    {
        base.PostInstantiate();

        // While a popup is open, the teacher platform darkens everything outside its highlights container.
        if (Platform.Instance?.HighlightsContainer is { } highlights)
            Transform.SetParent(highlights.Transform, keepWorld: false);
        LocalPosition = default;

        _continueColour = ContinueButton.Get<UiImage>()!.Color;
        ContinueButton.SceneObject.Active = showContinueButton;
        ContinueButton.Clicked += Continue;
    }
}
