using System;
using System.Collections;
using Client.Activities.Activities2D.ActivitySettings;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Activities.MemoryMatch;
using Client.Entities.ActivityLauncher;
using Client.Localisation;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Classroom;
using Keys = Client.Activities.Activities2D.MemoryMatch.MemoryMatchAssetLoader;
using Platform = Client.TeacherPlatform.TeacherPlatform;

namespace Client.Activities.Activities2D.MemoryMatch;

// The settings before the game, the teacher's buttons during it, and the preview of the cards.
public sealed partial class MemoryMatchActivity
{
    /// <summary>The time for which input stays off after a popup, so that the tap that closed it does not turn a card.</summary>
    private const float AfterPopupSeconds = 0.03f;

    /// <summary>The time in which a card turns.</summary>
    private const float TurnSeconds = 2 * MemoryMatchDevSettings.CardFlipDuration;

    private MemoryMatchActivitySettings _settingsPage = null!;
    private MemoryMatchRestartButton _goBackButton = null!;
    private MemoryMatchShuffleButton _shuffleButton = null!;
    private PreviewButton _previewButton = null!;
    private Sprite? _openEye;
    private Sprite? _closedEye;
    private Transient? _previewingCards;
    private Transient? _previewCoro;
    private bool _previewInProcess;

    /// <summary>The time for which the cards are shown at the start, in seconds. It is shorter for an older class.</summary>
    private float PreviewDuration
    {
        get
        {
            var isClassPlaying = ActivitySequence.IsTeacherPlatformActivity && Platform.IsRunning;
            var ageGroup = isClassPlaying ? Platform.CurrentClass?.AgeGroup : null;
            return ageGroup switch
            {
                AgeGroup.AgeGroup2 => MemoryMatchDevSettings.AgeGroup2PreviewTime,
                AgeGroup.AgeGroup3 => MemoryMatchDevSettings.AgeGroup3PreviewTime,
                _ => MemoryMatchDevSettings.AgeGroup1PreviewTime,
            };
        }
    }

    /// <summary>Shows the cards one after the other. For the debug menu.</summary>
    public void PreviewCheat()
    {
        if (Grid != null)
            PreviewAllCards(PreviewDuration, quickPreview: false);
    }

    /// <summary>Shows all cards for a while.</summary>
    /// <param name="duration">How long all of them stay visible, in seconds.</param>
    /// <param name="quickPreview">Whether they turn together instead of one after the other.</param>
    /// <returns>A transient that ends when the cards begin to turn back.</returns>
    public Transient PreviewAllCards(float duration, bool quickPreview)
    {
        var hold = NewTimerf(duration + (quickPreview ? TurnSeconds : Grid!.RemainingCards * TurnSeconds));
        StartPreview(hold, quickPreview);
        return hold;
    }

    /// <summary>A routine that shows the settings page until the game may begin.</summary>
    public IEnumerator GetUserSettings()
    {
        _settingsPage.Instantiate();
        ActivitySequence.CommonUIBlockers.Add(_settingsPage);
        var wordToWord = ModeButton(MemoryMatchGameMode.WordToWord, Keys.ButtonTextToText, Keys.ButtonTextToTextHighlighted);
        var pictureToWord = ModeButton(MemoryMatchGameMode.PictureToWord, Keys.ButtonPicToText, Keys.ButtonPicToTextHighlighted);
        var pictureToPicture = ModeButton(MemoryMatchGameMode.PictureToPicture, Keys.ButtonPicToPic, Keys.ButtonPicToPicHighlighted);
        _settingsPage.SetContinueButtonInteractable(false);
        yield return _settingsPage.AddButton(pictureToPicture, pictureToWord, wordToWord);
        _gameMode = MemoryMatchGameMode.PictureToPicture;
        _settingsPage.HighlightButton(pictureToPicture);
        if (IsClassroomEdition)
            yield return AddSoundToggle();

        _settingsPage.OnContinueClicked += _settingsPage.Delete;
        _settingsPage.SetContinueButtonInteractable(true);
        yield return AutomateSettings([wordToWord, pictureToWord, pictureToPicture]);
        yield return _settingsPage;
    }

    public void SetupInGameMenu()
    {
        _goBackButton.Instantiate();
        _goBackButton.OnButtonPressed += RestartButtonPressed;
        _shuffleButton.Instantiate();
        _shuffleButton.OnButtonPressed += ReshuffleCards;
        _previewButton.Instantiate();
        _previewButton.OnClick += OnPreviewButtonClicked;
        ShowEye(_closedEye);
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN, updateStats: true, muteSound: true, force: true);
        DisplayInGameMenu(false);
    }

    /// <summary>Shows or hides the teacher's buttons, which only games outside the world have.</summary>
    public void DisplayInGameMenu(bool shouldDisplay)
    {
        var isActive = shouldDisplay && ActivitySequence.IsTeacherPlatformActivity;
        _goBackButton.SetActive(isActive);
        _shuffleButton.SetActive(isActive);
        _previewButton.SetActive(isActive);
    }

    public void RestartButtonPressed() => Confirm(Strings.Activity.MemoryMatch.ReturnToSettings, () =>
    {
        ActivitySequence.Restart();
        return true;
    });

    public void ReshuffleCards() =>
        Confirm(Strings.Activity.MemoryMatch.ShuffleCardsPopup, () => EndTurn(PlayerActionResult.ReshuffleCards, true));

    public void OnPreviewButtonClicked()
    {
        if (IsNotNullAndNotDeleted(_previewingCards))
        {
            _previewingCards!.Delete();
            ShowEye(_closedEye);
        }
        else if (!_previewInProcess)
        {
            _previewingCards = NewTransient();
            StartPreview(_previewingCards, quickPreview: true);
            ShowEye(_openEye);
        }
    }

    private void CreateControls()
    {
        _settingsPage = new MemoryMatchActivitySettings(this, showContinueButton: true);
        _previewButton = new PreviewButton(this);
        _goBackButton = new MemoryMatchRestartButton(this);
        _shuffleButton = new MemoryMatchShuffleButton(this);
    }

    private IEnumerator LoadEyes()
    {
        var closed = Asset.LoadAsync<Sprite>(Keys.ButtonEyeClosed, this);
        yield return closed;
        _closedEye = closed.Value;
        var open = Asset.LoadAsync<Sprite>(Keys.ButtonEyeOpen, this);
        yield return open;
        _openEye = open.Value;
    }

    private PrimaryButton ModeButton(MemoryMatchGameMode mode, object image, object highlightedImage)
    {
        var button = new PrimaryButton("", image, this, highlightedImage);
        button.OnPressed += () =>
        {
            _gameMode = mode;
            _settingsPage.HighlightButton(button);
        };
        return button;
    }

    private IEnumerator AddSoundToggle()
    {
        var sound = new PeripheralButton(Keys.SoundOn, Keys.SoundOnDown, Keys.SoundOff, Keys.SoundOffDown, this);
        yield return _settingsPage.AddButton(sound);
        sound.OnPressed += () => AudioEnabled = sound.Toggle();
    }

    /// <summary>Asks the teacher a question, and suspends the game until it is answered.</summary>
    /// <param name="question">The text of the popup.</param>
    /// <param name="onConfirmed">Called for a yes. Returns whether the game now restarts or deals new cards, and then turns the input on by itself.</param>
    private void Confirm(string question, Func<bool> onConfirmed)
    {
        var allowedInput = _allowInput;
        Suspend();
        _allowInput = false;
        SetMenuInteractable(false);
        GenericPopupActivity.Spawn(question, this, yes =>
        {
            Resume();
            SetMenuInteractable(true);

            var startsAgain = yes && onConfirmed();

            // Input that was off before the question is turned on by the routine that turned it off.
            if (allowedInput && !startsAgain)
                NewScheduleOncef(AfterPopupSeconds, () => _allowInput = true);
        });
    }

    private void SetMenuInteractable(bool isInteractable)
    {
        _goBackButton.IsInteractable = isInteractable;
        _shuffleButton.IsInteractable = isInteractable;
    }

    /// <summary>Shows an eye on the preview button. In the world edition, which has no pictures of eyes, the button keeps its own picture.</summary>
    private void ShowEye(Sprite? eye)
    {
        if (eye != null)
            _previewButton.SetSprite(eye);
    }

    private void ResetPreview()
    {
        _previewInProcess = false;
        _previewCoro?.Delete();
        _previewingCards?.Delete();
        ShowEye(_closedEye);
    }

    private void StartPreview(Transient hold, bool quickPreview)
    {
        if (_previewInProcess)
            return;
        _previewInProcess = true;
        _previewCoro = NewCoroutine(() => Preview(hold, quickPreview));
    }

    /// <summary>A routine that shows the cards until <paramref name="hold"/> ends.</summary>
    private IEnumerator Preview(Transient hold, bool quickPreview)
    {
        // While the cards of one turn turn back, another turn can begin.
        do
            yield return ClearCurrentSelection();
        while (FirstSelectedCard != null);
        _peekOnSound.Play();
        hold.Deleted += _ =>
        {
            if (!IsDeleted)
                _peekOffSound.Play();
        };
        yield return TurnAll(true, quickPreview);
        yield return hold;
        yield return TurnAll(false, quickPreview);
        _previewInProcess = false;
    }

    private IEnumerator TurnAll(bool show, bool together)
    {
        foreach (var cell in Grid!.Cells)
        {
            if (Grid.GetCard(cell) is not { IsDeleted: false } card)
                continue;
            var turning = card.StartDisplayCard(show);
            if (!together)
                yield return turning;
        }

        if (together)
            yield return TurnSeconds;
    }
}
