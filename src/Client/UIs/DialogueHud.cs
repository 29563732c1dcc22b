using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using System.Text.RegularExpressions;
using Client.Activities.Common.UI;
using Client.Areas;
using Client.Dialogue;
using Client.GameData.Common;
using Client.Layouts.World.UI.HUD;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Stories;
using Client.UIs.FormattedText;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.UIs;

/// <summary>The dialogue box, which types each line, plays its recording, and offers the possible responses.</summary>
public sealed partial class DialogueHud : Physical
{
    /// <summary>Milliseconds from the start of a dialogue to its first letter, in which the box and the camera arrive.</summary>
    public const int DialogueHUDSpawnAnimTime = 933;

    /// <summary>Seconds for which a new line ignores taps, so that it is not skipped by accident.</summary>
    public const float SkipProtectionDuration = 2;

    private const float SlideInSeconds = 0.5f;
    private const float SlideOutSeconds = 0.3f;
    private const string TargetWordColour = "<color=#1976D2>";
    private const string StressColour = "<color=#D3304F>";

    private static readonly Vector3 OutOfSight = new(0, -250, 0);

    private readonly ScopedDialogue? _dialogue;
    private readonly FormattedTextDisplay _worldHudDialogue;
    private DictaphoneButton _replayVoiceButton = null!;
    private Vector3 _dialogueBoxOnScreenPosition;
    private Transient? _dialogueBoxTween;
    private Coroutine? _dialogueTypeWriter;
    private Coroutine? _preparingLine;
    private DialogueEntry? _currentEntry;
    private Actor? _speaker;
    private bool _isLineComplete;
    private bool _canDisplayText;

    /// <param name="scope">A <see cref="ScopedDialogue"/>, which the box then follows. Other scopes are not used at present.</param>
    public DialogueHud(Scope scope) : base(scope)
    {
        _dialogue = scope as ScopedDialogue;
        _worldHudDialogue = new FormattedTextDisplay(scope);
    }

    /// <summary>Whether taps currently go to a dialogue or to the user interface instead of the world.</summary>
    public static bool HasControlOfMouse =>
        GameManager.PlayerIsInDialogue()
        || (!VelmontInput.IsSimulated && (DebugMenuController.HasInput || IsPointerOnInterface));

    public HUDLayout Layout { get; private set; } = null!;

    /// <summary>Whether the box is sliding in or out.</summary>
    public bool IsTransitioning => IsNotNullAndNotDeleted(_dialogueBoxTween);

    /// <summary>Whether a tap on the box would continue the dialogue with the next line, or end it after the last one.</summary>
    public bool IsWaitingForTap => _isLineComplete && _currentEntry is { AsksForResponse: false } && Layout.DialogueBoxSkipButton.Enabled;

    public override object PrefabKey => Assets.World.UI.HUD;

    public override bool CanvasObject => true;

    private static bool IsPointerOnInterface => UiDispatcher.Current is { } dispatcher && (dispatcher.IsPointerOver() || dispatcher.IsPointerOver(0));

    /// <summary>Removes colour tags such as "&lt;#D3304F&gt;" and all closing colour tags. Others, such as "&lt;color=red&gt;", stay.</summary>
    public static string TrimFormattedTextOfGlyColourTags(string text) => ColourTags().Replace(text, "");

    public void Show() => SetActive(true);

    public void Hide() => SetActive(false);

    public void SetDialogueBoxEnabled(bool enabled, bool withTransition)
    {
        _dialogueBoxTween?.Delete();
        var box = Layout.DialogueBoxParent;
        var place = _dialogueBoxOnScreenPosition + (enabled ? Vector3.Zero : OutOfSight);
        if (!withTransition)
        {
            box.Active = enabled;
            box.Transform.LocalPosition = place;
        }
        else if (enabled)
        {
            Layout.SpeakersName.Text = "";
            Layout.DialogueBoxText.Text = "";
            box.Active = true;
            _dialogueBoxTween = SetDependant(Glidex.MoveTo(box, place, SlideInSeconds, Glidex.EaseType.easeOutQuad, isLocal: true));
        }
        else
        {
            _dialogueBoxTween = SetDependant(Glidex.MoveTo(box, place, SlideOutSeconds, Glidex.EaseType.easeInQuad, isLocal: true));
            _dialogueBoxTween.Deleted += _ => box.Active = false;
        }
    }

    public void OnSkipPressed()
    {
        if (!_worldHudDialogue.CheckForCollisions(useCanvasCamera: true))
            ContinueDialogue();
    }

    /// <summary>Completes the line that is being typed, or continues with the next one. After the last line, it ends the dialogue.</summary>
    public void ContinueDialogue()
    {
        _replayVoiceButton.StopSpeaking();
        _dialogueTypeWriter?.Delete();
        _dialogue?.Continue();
    }

    /// <summary>Makes the box ignore taps for a while. An earlier call that is still running may end this sooner.</summary>
    public void DisableSkipAndEnableAfterDelay(float seconds)
    {
        Layout.DialogueBoxSkipButton.Enabled = false;
        NewScheduleOncef(seconds, () => Layout.DialogueBoxSkipButton.Enabled = true);
    }

    /// <summary>Loads the recording of a line into the replay button.</summary>
    public IEnumerator InitialiseVoiceOver(DialogueEntry entry)
    {
        _replayVoiceButton.Initialise(entry.VoiceOverSpeech!);
        yield return _replayVoiceButton.LoadVoiceContent();
    }

    /// <summary>Loads the recording and the image of a line.</summary>
    public IEnumerator InitialiseDialogueNode(DialogueEntry entry)
    {
        _replayVoiceButton.StopSpeaking();
        _replayVoiceButton.SetActive(entry.VoiceOverSpeech != null);
        Layout.DisplayedImage.SceneObject.Active = false;
        if (entry.VoiceOverSpeech != null)
            yield return InitialiseVoiceOver(entry);
        if (entry.DisplayedImage == null)
            yield break;
        var texture = LoadAsync<Texture>(entry.DisplayedImage);
        yield return texture;
        Layout.DisplayedImage.Texture = texture.Value;
    }

    /// <summary>Loads the recording and the image of a line, and sets up its text and its target words.</summary>
    public IEnumerator InitialiseTypeWriterEffect(DialogueEntry entry)
    {
        _worldHudDialogue.CleanUpDialogue();
        yield return InitialiseDialogueNode(entry);
        Layout.DialogueBoxText.Text = ApplyColours(entry);
        // Not the raw text: the player's name may have several words, which shifts the word indices.
        yield return _worldHudDialogue.SetupDialogue(new FormattedTextInput(entry.FormattedText, entry.GlyFormattedText, entry.TargetWordData));
    }

    /// <summary>Types a line in step with its recording, or with a ticking sound if it has none, and then continues the dialogue as a tap would.</summary>
    public IEnumerator TypeWriterEffect(DialogueEntry entry)
    {
        yield return WaitUntilLineCanShow();
        var text = Layout.DialogueBoxText;
        var typedText = Typewriter.GetTypedText(entry.GlyFormattedText);
        if (entry.VoiceOverSpeech != null)
        {
            _replayVoiceButton.Speak();
            yield return Typewriter.TypeForSeconds(text, typedText.Length, _replayVoiceButton.GetTotalSpeechTime());
        }
        else
        {
            yield return Typewriter.TypeWithTicks(text, typedText, Scope);
        }

        text.VisibleCharacters = typedText.Length;
        while (_replayVoiceButton.IsPlayingSound)
            yield return null;
        ContinueDialogue();
    }

    /// <summary>Shows the whole line with its pictures, unless the next line has begun meanwhile.</summary>
    public IEnumerator FinishTypeWriterEffect()
    {
        var entry = _currentEntry!;
        yield return WaitUntilLineCanShow();
        if (entry != _currentEntry)
            yield break;
        Layout.DialogueBoxText.VisibleCharacters = int.MaxValue;
        Layout.DisplayedImage.SceneObject.Active = entry.DisplayedImage != null;
        _worldHudDialogue.OnDialogueEnded();
        _isLineComplete = true;
        // Ends the talk animation, which would otherwise loop until the next line.
        if (_speaker?.GetDialogueEndAnimation() is { } atEase && DialogueManager.Instance!.DialogueInProgress)
            _speaker.PlayAnimation(atEase, crossfadeDuration: Actor.DialogueCrossfadeDuration);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new HUDLayout(SceneObject);
        _worldHudDialogue.Initialise(new FormattedTextLayout(Layout.DialogueBoxText, Layout.DialogueImagesConatinerSceneObject));
        _replayVoiceButton = new DictaphoneButton(Layout.ReplayVoiceOverBtnSceneObject, Scope, preserveSceneObject: true);
        _replayVoiceButton.OnStartSpeaking += MoveSpeakersMouth;
        SetUpResponses();
        if (_dialogue != null)
            Follow(_dialogue);
        Layout.DialogueBoxSkipButton.Clicked += OnSkipPressed;
        _dialogueBoxOnScreenPosition = Layout.DialogueBoxParent.Transform.LocalPosition;
        Layout.ConfirmButton.SceneObject.Active = false;
        SetDialogueBoxEnabled(false, withTransition: false);
        var goOnSign = Layout.DialogueBoxParent.Require("GoOn");
        NewService().Tick += () => goOnSign.Active = IsWaitingForTap;
        Show();
    }

    [GeneratedRegex("<#.{6}>|<#.{8}>|</color>")]
    private static partial Regex ColourTags();

    /// <summary>Returns the line with its colour tags: blue for words that can be tapped, and a soft red for stressed words.</summary>
    private static string ApplyColours(DialogueEntry entry)
    {
        var text = entry.GlyFormattedText.Replace("<color=red>", StressColour);
        foreach (var target in entry.TargetWordData)
        {
            var marked = $@"\b{Regex.Escape(target.Word)}(?=\p{{P}}*{TargetPhrase.EndTag})";
            text = Regex.Replace(text, marked, TargetWordColour + "$0</color>");
        }

        return text;
    }

    private void Follow(ScopedDialogue dialogue)
    {
        dialogue.OnDialogueStarted += _ => Open();
        dialogue.OnDialogueFinished += _ => SetDialogueBoxEnabled(false, withTransition: true);
        dialogue.OnDialogueEntryStarted += (_, entry) => StartLine(entry);
        dialogue.OnDialogueResultRequested += ShowResponses;
        dialogue.OnDialogueResultSelected += _ => ClearResponseButtons();
    }

    private void Open()
    {
        _canDisplayText = false;
        SetDialogueBoxEnabled(true, withTransition: true);
        NewScheduleOnce(DialogueHUDSpawnAnimTime, () => _canDisplayText = true);
    }

    private void StartLine(DialogueEntry entry)
    {
        DisableSkipAndEnableAfterDelay(SkipProtectionDuration);
        _dialogueTypeWriter?.Delete();
        _preparingLine?.Delete();
        _currentEntry = entry;
        _isLineComplete = false;
        ShowSpeaker(entry.Actor);
        if (entry.DontDisplayText)
        {
            _preparingLine = NewCoroutine(() => InitialiseDialogueNode(entry));
            return;
        }

        Layout.DialogueBoxText.VisibleCharacters = 0;
        _preparingLine = NewCoroutine(() => InitialiseTypeWriterEffect(entry));
        _dialogueTypeWriter = NewCoroutine(() => TypeWriterEffect(entry));
        _dialogueTypeWriter.Deleted += _ =>
        {
            if (!IsDeleted)
                NewCoroutine(FinishTypeWriterEffect);
        };
    }

    private void ShowSpeaker(ActorNames actor)
    {
        var speaker = AreaManager.Instance?.Current?.NPCManager.Get(actor)?.Actor;
        _speaker = speaker;
        Layout.SpeakersName.Text = ActorOutfitData.Data.GetValueOrDefault(actor)?.Name ?? (speaker as AnimalActor)?.RealName ?? actor.ToString();
        if (speaker != null)
            Layout.SpeakersIconImage.Sprite = speaker.ActorDialogueIcon;
    }

    private void MoveSpeakersMouth() => _speaker?.ActorController.Animator.SpeakWhile(
        NewCoroutine(() => new WaitUntil(() => !_replayVoiceButton.IsPlayingSound), startImmediate: false));

    private IEnumerator WaitUntilLineCanShow()
    {
        while (!_canDisplayText || !_preparingLine!.IsDeleted)
            yield return null;
    }
}
