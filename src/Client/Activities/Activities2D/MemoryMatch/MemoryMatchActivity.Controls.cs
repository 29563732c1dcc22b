using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.ActivitySettings;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Entities.ActivityLauncher;
using Client.Localisation;
using Client.Screens.Common;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Wrenfold.Shared.Classroom;
using Looks = Client.Assets.Activities.MemoryMatch_.UI;
using Platform = Client.TeacherPlatform.TeacherPlatform;
using Sounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;
using Voices = Client.Assets.Screens.Common_.ActivitySettings;

namespace Client.Activities.Activities2D.MemoryMatch;

// The settings before the game, and the teacher's buttons during it.
public sealed partial class MemoryMatchActivity
{
    private const float CheatPreviewSecondsPerCard = 0.5f;

    private MemoryMatchActivitySettings _settingsPage = null!;
    private MemoryMatchMenuButton _previewButton = null!;
    private List<MemoryMatchMenuButton> _menu = [];
    private Transient? _preview;
    private Transient? _previewHold;
    private bool _wantsShuffle;

    /// <summary>For how many seconds the cards are shown at the start: the older the class, the fewer.</summary>
    private float PreviewDuration => (ActivitySequence.IsTeacherPlatformActivity && Platform.IsRunning ? Platform.CurrentClass?.AgeGroup : null) switch
    {
        AgeGroup.AgeGroup2 => MemoryMatchDevSettings.AgeGroup2PreviewTime,
        AgeGroup.AgeGroup3 => MemoryMatchDevSettings.AgeGroup3PreviewTime,
        _ => MemoryMatchDevSettings.AgeGroup1PreviewTime,
    };

    /// <summary>Shows all cards for a while. For the debug menu.</summary>
    public void PreviewCheat()
    {
        if (WaitsForCard)
            Preview(NewTimerf(Grid.AllCards.Count * CheatPreviewSecondsPerCard + PreviewDuration));
    }

    private void CreateControls()
    {
        _settingsPage = new MemoryMatchActivitySettings(this);
        _previewButton = new MemoryMatchMenuButton(this, Looks.PreviewButton, OnPreviewButtonClicked);
        _menu =
        [
            new(this, Looks.RestartButton, () => Confirm(Strings.Activity.MemoryMatch.ReturnToSettings, ActivitySequence.Restart)),
            new(this, Looks.ShuffleButton, () => Confirm(Strings.Activity.MemoryMatch.ShuffleCardsPopup, () => _wantsShuffle = true)),
            _previewButton,
        ];
    }

    private IEnumerator GetUserSettings()
    {
        _settingsPage.Instantiate();
        ActivitySequence.CommonUIBlockers.Add(_settingsPage);
        _settingsPage.OnContinueClicked += _settingsPage.Delete;
        var pictures = ModeButton(MemoryMatchGameMode.PictureToPicture, Looks.ButtonPicToPic, Looks.ButtonPicToPicDown);
        List<ActivitySettingsButton> buttons =
        [
            pictures,
            ModeButton(MemoryMatchGameMode.PictureToWord, Looks.ButtonPicToText, Looks.ButtonPicToTextDown),
            ModeButton(MemoryMatchGameMode.WordToWord, Looks.ButtonTextToText, Looks.ButtonTextToTextDown),
        ];
        if (IsClassroomEdition)
        {
            var sound = new PeripheralButton(Voices.VoiceOn, Voices.VoiceOnPressed, Voices.VoiceOff, Voices.VoiceOffPressed, this);
            sound.OnPressed += () => AudioEnabled = sound.Toggle();
            buttons.Add(sound);
        }

        _settingsPage.SetContinueButtonInteractable(false);
        yield return _settingsPage.AddButton([.. buttons]);
        _settingsPage.HighlightButton(pictures);
        _settingsPage.SetContinueButtonInteractable(true);
        yield return AutomateSettings(buttons.OfType<PrimaryButton>());
        yield return _settingsPage;
    }

    private PrimaryButton ModeButton(MemoryMatchGameMode mode, Looks image, Looks chosenImage)
    {
        var button = new PrimaryButton("", image, this, chosenImage);
        button.OnPressed += () =>
        {
            _gameMode = mode;
            _settingsPage.HighlightButton(button);
        };
        return button;
    }

    private void DisplayInGameMenu(bool shouldDisplay) =>
        _menu.ForEach(button => button.SetActive(shouldDisplay && ActivitySequence.IsTeacherPlatformActivity));

    /// <summary>Holds the game still until a question is answered.</summary>
    private void Confirm(string question, Action confirmed)
    {
        DisplayInGameMenu(false);
        Suspend();
        GenericPopupActivity.Spawn(question, this, yes =>
        {
            Resume();
            DisplayInGameMenu(!yes);
            if (yes)
                confirmed();
        });
    }

    private void OnPreviewButtonClicked()
    {
        if (IsNotNullAndNotDeleted(_preview))
        {
            _previewHold!.Delete();
            return;
        }

        var hold = NewTransient();
        _previewButton.SetSprite(_sprites[Looks.ButtonEyeOpen].Value);
        Preview(hold);
    }

    /// <summary>Shows all cards until <paramref name="hold"/> ends.</summary>
    private Transient Preview(Transient hold)
    {
        _previewHold = hold;
        return _preview = NewCoroutine(() => PreviewAllCards(hold));
    }

    private void StopPreview()
    {
        _preview?.Delete();
        _previewButton.SetSprite(_sprites[Looks.ButtonEyeClosed].Value);
    }

    private IEnumerator PreviewAllCards(Transient hold)
    {
        yield return _sequence.ClearCurrentSelection();
        yield return ShowAll(true, Sounds.sfx_CardPeekOpen);
        yield return hold;
        _previewButton.SetSprite(_sprites[Looks.ButtonEyeClosed].Value);
        yield return ShowAll(false, Sounds.sfx_CardPeekClose);
    }

    private Barrier ShowAll(bool show, Sounds sound)
    {
        FMODEvent.PlayOneShot(this, sound);
        return NewBarrier([.. Grid.AllCards.Select(card => card.StartDisplayCard(show))]);
    }
}
