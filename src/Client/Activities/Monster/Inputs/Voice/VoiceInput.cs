using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UI;
using Client.Activities.Monster.Tutorials;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.Speech;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Monster.Inputs.Voice;

/// <summary>The input that records the child saying the word and then throws a spell.</summary>
/// <remarks>The spell hits if the word was recognised or a grown-up accepts the answer.</remarks>
public sealed class VoiceInput(MonsterActivity activity) : IInput(activity)
{
    /// <summary>The distance by which the prompt is raised so that it does not cover the stars, in units of the canvas.</summary>
    private const float PromptRise = 85;

    private readonly MicrophonePrompt _microphonePromptMaster = new(activity);
    private readonly VoiceAnswer _voiceAnswerMaster = new(activity);
    private string _targetWord = "";

    /// <summary>The prompt of this attempt; null until the input has been presented.</summary>
    public MicrophonePrompt? MicrophonePrompt { get; private set; }

    public override object? PrefabKey => null;

    public override bool CanvasObject => true;

    private MicrophonePrompt Prompt => MicrophonePrompt!;

    /// <returns>The routine of the attempt, which ends with the flight of the spell.</returns>
    public override Transient Present(int monsterStopPoint)
    {
        base.Present(monsterStopPoint);
        var word = Encounter.CurriculumWord;
        MicrophonePrompt = SetDependant(_microphonePromptMaster.Clone());
        Prompt.SetParent(this);
        Prompt.OnRecordingStarted += static () => AllowMenu(false);
        Prompt.OnRecordingFinished += static _ => AllowMenu(true);
        Prompt.Deleted += static _ => AllowMenu(true);
        Activity.SignHeader!.Transform.MoveToLast();

        _targetWord = word.Text!;
        // If the recogniser listened for this word alone, it would hear it in any other.
        Prompt.ListenForWords(Activity.LearningItems.CurriculumWords.OfType<CurriculumWord>().Select(static other => other.Text!));
        Prompt.SetTargetSpeech(_targetWord, reinitializeWordsToListenFor: false);
        Prompt.RequiredText = _targetWord;
        return NewCoroutine(() => PresentCoroFunc(word));
    }

    public override Transient? Cleanup() => null;

    /// <summary>Starts a recording that is long enough for the word.</summary>
    public void PresentMicrophone(CurriculumWord word)
    {
        var isSingleWord = word.Text!.Split(' ').Length == 1;
        Prompt.RecognitionThreshold = MonsterActivitySettings.SpeechRecognitionThreshold;
        Prompt.ActivateButton(isSingleWord ? MonsterActivitySettings.SpeechRecordingDurationShort : MonsterActivitySettings.SpeechRecordingDuration);
    }

    /// <summary>A routine that records the word, again and again if a grown-up asks for another try, and throws the answer.</summary>
    public IEnumerator PresentCoroFunc(CurriculumWord word)
    {
        PlayerCastsSpell();
        List<RecognitionResult> speechResults = [];
        var answered = NewTransient();
        var didWell = false;
        var tryAgain = false;

        Prompt.PlaybackEnabled = true;
        Prompt.OverridePromptEnabled = true;
        Prompt.OnDidWell += () =>
        {
            didWell = true;
            Activity.DidSomeCheat = true;
        };
        Prompt.OnTryAgain += () => tryAgain = true;
        Prompt.OnRecordingFinished += RecordingFinished;
        LetTutorAskGrownUp();
        PresentMicrophone(word);

        yield return answered;
        yield return DoHandleRecording(speechResults, didWell);

        void RecordingFinished(List<RecognitionResult> heard)
        {
            if (tryAgain && !didWell)
            {
                tryAgain = false;
                NewCoroutine(() => Retry(word));
                return;
            }

            speechResults = didWell ? [.. _targetWord.Split(' ').Select(ToRecognitionResult)] : heard;
            answered.Delete();
        }
    }

    public IEnumerator Retry(CurriculumWord word)
    {
        yield return Activity.SignHeader!.Activate(fullPhonemeSequence: true);
        PresentMicrophone(word);
    }

    /// <summary>Judges what was heard and throws the spell.</summary>
    public IEnumerator DoHandleRecording(List<RecognitionResult> results, bool didWell)
    {
        RestoreSpeed();
        var correct = didWell;
        var displayedWord = "";
        if (results.Count > 0)
        {
            yield return null;
            correct = didWell || Prompt.IsAccurateEnough(results);
            displayedWord = correct ? _targetWord : results[^1].Word;
        }

        var spell = Prompt.SetDependant(_voiceAnswerMaster.Clone());

        // The master may have been suspended during the tutor's question, and a clone starts in its master's state.
        spell.Resume();
        while (Activity.ActivitySequence.IsSuspended)
            yield return null;

        yield return spell.Launch(Encounter, correct, displayedWord, () => PlayerThrowsSpell(correct), SpellHitMonster);
    }

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        yield return _microphonePromptMaster.Load();
        yield return _voiceAnswerMaster.Load();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();

        // The prompt stands at the foot of this area, which is centred on the canvas and ends above the stars.
        var area = SceneObject.Add<UiRect>();
        area.AnchorMin = Vector2.Zero;
        area.AnchorMax = Vector2.One;
        area.AnchoredPosition = Vector2.Zero;
        area.SizeDelta = new Vector2(0, -2 * PromptRise);
        Deleted += static _ => RestoreSpeed();
    }

    /// <summary>Sets the normal speed. Has no effect at present: only the debug menu sets another speed in this game, and it does so in every frame.</summary>
    private static void RestoreSpeed() => Clock.Scale = 1;

    private static void AllowMenu(bool allow) => CommonUI.Instance?.SetInGameMenuButtonInteractable(allow);

    private static RecognitionResult ToRecognitionResult(string word) => new(MicrophonePrompt.SanitizeWordForRecognitionValidation(word));

    private void LetTutorAskGrownUp()
    {
        MonkeyAsks? tutor = null;
        Prompt.OnOverridePromptBegan += () => tutor = MonkeyOverridePrompt.TryStart(
            Activity, Prompt, typeof(MonkeyIntroducesMonsterUnderstandSpeakWord), typeof(MonkeyIntroducesMonsterListenRepeatWord));
        Prompt.OnOverridePromptEnded += () => tutor?.AbortMonkeyCurrentSpeech();
    }

    private void SpellHitMonster(Answer answer, Vector3 impactPoint, Vector3 impactNormal)
    {
        answer.Explode();
        var monster = Encounter.Monster;
        if (answer is not VoiceAnswer { IsCorrect: true })
        {
            After(NewBarrier(monster.Dodge(impactNormal)), () => RegisterInputResult(InputResultType.Incorrect));
            return;
        }

        var victory = NewBarrier(AwardStar(), Activity.SignHeader!.Exits(review: true), monster.Defeat(impactPoint, impactNormal));
        After(victory, () =>
        {
            RegisterInputResult(InputResultType.Correct);
            PlayerReactsYay();
        });
    }
}
