using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Layouts.Activities.Common.UI.MicrophoneOverlay;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Tech.Speech;

namespace Client.Activities.Common.UI;

/// <summary>The prompt that records a spoken answer during a countdown and recognises it. It can also play it back, and ask a grown-up to judge it.</summary>
public sealed class MicrophonePrompt(Scope scope) : Physical(scope)
{
    private const int SilenceBeforeRecordingMs = 200;
    private const int FewestLetters = 3;

    /// <summary>The number of other words from which the recogniser must tell an answer. With more it misses too many right answers.</summary>
    private const int OtherWordCount = 24;

    private MicrophoneOverlayLayout _layout = null!;
    private List<RecognitionResult> _lastResult = [];
    private List<string> _wordsToListenFor = [];

    /// <summary>The texts of <see cref="ListenForWords"/>, such as "ice cream", whose words are listened for.</summary>
    private List<string> _texts = [];

    private List<string> _requiredWords = [];

    private Coroutine? _recording;
    private Coroutine? _countdown;
    private Transient? _question;

    /// <summary>Not used at present.</summary>
    public event Action? OnActivating;

    public event Action? OnRecordingStarted;

    /// <summary>Raised at the end of the prompt with the recognised words, which may be none.</summary>
    public event Action<List<RecognitionResult>>? OnRecordingFinished;

    public event Action? OnOverridePromptBegan;

    public event Action? OnOverridePromptEnded;

    public event Action? OnDidWell;

    public event Action? OnTryAgain;

    public bool PlaybackEnabled { get; set; }

    /// <summary>Whether a grown-up is asked about an answer that is not accurate enough.</summary>
    public bool OverridePromptEnabled { get; set; }

    public float RecognitionThreshold { get; set; } = GlobalActivitySettings.SpeechRecognitionThreshold;

    /// <summary>Whether the countdown is running.</summary>
    public bool IsRecording { get; private set; }

    public bool OverridePromptRunning => _question is { IsDeleted: false };

    public AudioClip? LastAudioClip { get; private set; }

    public string? TargetSentence { get; set; }

    /// <summary>The text that has to be heard itself, so that the words around it are not enough; null if any part of the sentence counts.</summary>
    public string? RequiredText
    {
        get;
        set
        {
            field = value;
            _requiredWords = FindRecognizableWords(value ?? "");
        }
    }

    /// <summary>Wrong sentences that the child may say. The recogniser must tell them from the target sentence, which is ignored if it is among them.</summary>
    public IEnumerable<string> OtherSentences { get; set; } = [];

    public override object PrefabKey => Assets.Activities.Common.UI.MicrophoneOverlay;

    public override bool CanvasObject => true;

    public static string SanitizeWordForRecognitionValidation(string targetWord) =>
        string.Concat(targetWord.ToLowerInvariant().Where(static letter => letter is not ('.' or '?' or '!' or ',' or ' ' or '-')));

    /// <summary>Splits a text into words without punctuation, and logs and leaves out those that the recogniser's dictionary lacks.</summary>
    public static List<string> FindRecognizableWords(string targetComboWord)
    {
        var words = new List<string>();
        foreach (var piece in targetComboWord.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var word = SanitizeWordForRecognitionValidation(piece);
            if (Recognition.IsValidWord(word))
                words.Add(word);
            else
                Log.Error($"SpeechRecognition system doesn't recognize a word, original word: \"{piece}\" sanitized word: \"{word}\"");
        }

        return words;
    }

    public void SetTargetSpeech(string targetSpeech, bool reinitializeWordsToListenFor)
    {
        if (reinitializeWordsToListenFor)
            ListenForWords([]);
        AddGrammarWord(targetSpeech);
        TargetSentence = targetSpeech;
    }

    public void ListenForWords(IEnumerable<string> words)
    {
        _wordsToListenFor = [];
        _texts = [];
        foreach (var word in words.Distinct())
        {
            AddGrammarWord(word);
            _texts.Add(ToRecognizableText(word));
        }
    }

    /// <summary>Adds the words of a text to those that are listened for, except for very short ones, which the recogniser would hear in any noise.</summary>
    public void AddGrammarWord(string targetComboWord)
    {
        foreach (var word in FindRecognizableWords(targetComboWord))
        {
            if (word.Length >= FewestLetters && !_wordsToListenFor.Contains(word))
                _wordsToListenFor.Add(word);
        }
    }

    /// <summary>Not used at present.</summary>
    public bool DidYouSay(string text) => Recognition.DidSay(text, _lastResult);

    public bool IsAccurateEnough(List<RecognitionResult> speechResults) => GetAccuracy(speechResults) >= RecognitionThreshold;

    /// <returns>The similarity to the target sentence, from 0 to 1; 0 if the required text was not heard.</returns>
    public float GetAccuracy(List<RecognitionResult> results) => LacksRequiredText(results) ? 0 : Recognition.GetSpeakingAccuracy(TargetSentence!, results);

    /// <param name="picture">The picture of the expected answer; null hides the sign.</param>
    public void SetSignPictureSprite(Sprite? picture)
    {
        _layout.SignSceneObject.Active = picture != null;
        _layout.SignImageImage.Sprite = picture;
    }

    /// <summary>Starts one recording, unless one is running.</summary>
    /// <param name="duration">The length of the recording in seconds.</param>
    public void ActivateButton(float duration)
    {
        Assert.NotNull(TargetSentence, "You must specify what speech is expected from the record button");
        OnActivating?.Invoke();
        if (IsRecording)
            return;
        _recording?.Delete();
        _countdown?.Delete();
        _question?.Delete();
        _recording = NewCoroutine(() => Prompt(duration));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new MicrophoneOverlayLayout(SceneObject);
        _layout.DidWellButton.OnClick += () => EndQuestion(OnDidWell);
        _layout.TryAgainButton.OnClick += () => EndQuestion(OnTryAgain);
        StandAlone(_layout.SignSceneObject);
        SetSignPictureSprite(null);
        SetActive(false);
    }

    private static string ToRecognizableText(string text) => string.Join(' ', FindRecognizableWords(text));

    private static void SetAllMuted(bool mute) => FMODController.Instance?.SetAllAudioMute(mute, doMuteImmediate: true);

    /// <summary>Takes the sign out of the playback bar, so that the child can also see the picture during the recording.</summary>
    private void StandAlone(SceneObject sign)
    {
        var bar = _layout.SpeechRecordBarSceneObject.Get<UiRect>()!;
        var rect = sign.Get<UiRect>()!;
        sign.Transform.SetParent(SceneObject.Transform, keepWorld: false);
        rect.AnchorMin = bar.AnchorMin;
        rect.AnchorMax = bar.AnchorMax;
        rect.AnchoredPosition += bar.AnchoredPosition;
    }

    /// <summary>Whether none of the words of the required text was recognised. Words that the recogniser doesn't know are never required.</summary>
    private bool LacksRequiredText(List<RecognitionResult> results) =>
        _requiredWords.Count > 0 && !results.Exists(result => _requiredWords.Contains(SanitizeWordForRecognitionValidation(result.Word)));

    private IEnumerator Prompt(float duration)
    {
        _countdown = NewCoroutine(() => Record(duration));
        _countdown.Deleted += _ => EndRecording();
        yield return _countdown;

        var clip = LastAudioClip;
        _lastResult = Recognise(clip);
        if (PlaybackEnabled && clip != null)
        {
            Show(_layout.SpeechRecordBarSceneObject);
            yield return new PlaybackMeter(this, _layout.BarTransforms, clip).Play();
        }

        if (OverridePromptEnabled && !IsAccurateEnough(_lastResult))
            yield return AskGrownUp();

        // A listener may start the next recording at once, which changes these fields.
        var sentence = TargetSentence!;
        var heard = _lastResult;
        _recording = null;
        SetActive(false);
        OnRecordingFinished?.Invoke(heard);
        if (clip != null && heard.Count > 0)
            VoiceSamples.Submit(clip, sentence, heard);
    }

    private List<RecognitionResult> Recognise(AudioClip? clip)
    {
        if (DebugSpeech.IsInUse)
            return DebugSpeech.Results();

        if (clip == null)
            return [];

        var heard = RequiredText == null ? Recognition.Process(clip, _wordsToListenFor) : RecogniseAnswer(clip, RequiredText);
        return heard?.FindAll(result => _wordsToListenFor.Contains(result.Word) || _requiredWords.Contains(result.Word)) ?? [];
    }

    /// <summary>Recognises which of the texts was said, in the target sentence or alone.</summary>
    private List<RecognitionResult>? RecogniseAnswer(AudioClip clip, string requiredText)
    {
        var sentence = $" {ToRecognizableText(TargetSentence!)} ";
        var required = ToRecognizableText(requiredText);
        var right = InSentence(required).ToArray();
        var others = _texts.Where(text => text != required).Concat(FindOtherWords(required)).SelectMany(InSentence)
            .Concat(OtherSentences.Select(ToRecognizableText));
        return Recognition.ProcessAnswer(clip, right.Distinct(), others.Except(right));

        IEnumerable<string> InSentence(string text) => [sentence.Replace($" {required} ", $" {text} ").Trim(), text];
    }

    /// <summary>Finds words of the curriculum that a child may say instead of the required text.</summary>
    /// <remarks>If the recogniser didn't know them, it would take them for that text.</remarks>
    private static IEnumerable<string> FindOtherWords(string required)
    {
        var words = CollectionManager.CurriculumWordCollection.Select(static word => word.Text!.ToLowerInvariant()).Distinct()
            .Where(static word => word.Split(' ').All(Recognition.IsValidWord));
        return Recognition.FindDistinguishable(required, words).Take(OtherWordCount);
    }

    private IEnumerator Record(float duration)
    {
        LastAudioClip = null;
        SetAllMuted(true);
        yield return SilenceBeforeRecordingMs;
        IsRecording = true;
        Show(_layout.MainPanelSceneObject);
        if (Recognition.StartListening((int)MathF.Ceiling(duration)) == Recognition.RecordState.Failed)
            yield break;
        OnRecordingStarted?.Invoke();
        yield return AnimateFor(duration, share => _layout.TimerImage.FillAmount = 1 - share);
    }

    /// <summary>Closes the microphone and turns the program's sound on again. Also runs when the prompt is deleted during a recording.</summary>
    private void EndRecording()
    {
        if (IsRecording)
            LastAudioClip = Recognition.StopListening();
        IsRecording = false;
        SetAllMuted(false);
    }

    private Transient AskGrownUp()
    {
        var question = NewTransient("Did the child do well?");
        _question = question;
        question.Deleted += _ =>
        {
            if (IsDeleted)
                return;
            SetActive(false);
            OnOverridePromptEnded?.Invoke();
        };
        Show(_layout.SpeechRecordQuestionSceneObject);
        OnOverridePromptBegan?.Invoke();
        return question;
    }

    private void EndQuestion(Action? answerEvent)
    {
        if (!OverridePromptRunning)
            return;
        answerEvent?.Invoke();
        _question!.Delete();
    }

    /// <param name="page">The part of the overlay to show.</param>
    private void Show(SceneObject page)
    {
        ReadOnlySpan<SceneObject> panels = [_layout.MainPanelSceneObject, _layout.SpeechRecordBarSceneObject, _layout.SpeechRecordQuestionSceneObject];
        foreach (var other in panels)
            other.Active = other == page;
        SetActive(true);
    }
}
