/*
 * Runs the rounds of the firework show as coroutines. Init collects the usable words, and
 * NextRound builds the SentenceData that the later steps read. RevealPicture, AskQuestion and
 * FireRocketsToCreateSentence set the scene, then WaitForClozes and LaunchRockets take the child's
 * choices. IsRoundCompleted tells whether the gaps are filled; if not, ResetRound offers rockets
 * for the open ones, ready for another WaitForClozes. Bursting rockets report through
 * FillMissingWords and OnExploded, which change SentenceData and redraw the word blocks.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Firework.Physicals;
using Client.CurriculumObjects;
using Client.Learning;
using Client.Screens;
using Client.TeacherPlatform;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using static Client.Physicals.Mouth;
using BatMoves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>Owns the scene objects of the firework show, and has a routine for each step of a round.</summary>
public sealed partial class FireworkGame : ActivityBeat<FireworkActivity>
{
    private const int ShortPauseMs = 100;
    private const int NoQuestionMs = 1000;
    private const int BatSpinsMs = 750;
    private const int LookAtPictureMs = 2000;
    private const int RocketsSettleMs = 1000;
    private const int LaunchGestureDelayMs = 400;
    private const int DisappointmentMs = 2000;
    private const int CelebrationMs = 4000;

    private List<FireworksCurriculumData> _curriculumData = [];
    /// <summary>
    /// Covers the whole round, not one attempt: NextRound clears it but ResetRound does not, so a
    /// round solved on a second try wins no rocket for the wow moment.
    /// </summary>
    private bool _hadWrongAnswer;

    public FireworkGame(FireworkActivity activity, bool auralHelpActivated) : base(activity)
    {
        Stage = new FireworkStage(activity);
        Hud = new FireworkGameHud(activity);
        WordBlock3DManager = new WordBlock3DManager(activity);
        RocketManager = new RocketManager(activity, auralHelpActivated);
        Player = new FireworkPlayer(activity, GameWorldRuntime.Player);
        Bat = new FireworkBat(activity);
        Sign = new FireworkSign(activity);
        SpeechBubble = new SpeechBubble(activity);
        CrowdManager = new FireworkCrowdManager(activity);
        // Taps come in through the one-argument overload, so a rocket tapped while the avatar is
        // free is lit without the pause; those queued behind it wait OneAfterAnotherMs first.
        RocketManager.OnRocketTapped += PlayerIgnitesRocket;
    }

    /// <summary>The steps of a round. Introducing and DisplayingFireworks are never set.</summary>
    public enum GameState
    {
        Initiating = 0,
        Introducing = 1,
        WaitingForClozes = 2,
        LaunchingRockets = 3,
        DisplayingFireworks = 4,
    }

    /// <summary>
    /// Null until NextRound has returned true for the first time, so neither the steps of a round
    /// nor IsRoundCompleted may be used before that.
    /// </summary>
    public FireworksSentenceInstance SentenceData { get; private set; } = null!;

    /// <summary>The number of the current round, counted from 1.</summary>
    public int CurrentRound { get; private set; }

    public GameState State { get; private set; }

    public bool DidRegisterResult { get; private set; }

    public FireworkStage Stage { get; }

    public FireworkGameHud Hud { get; }

    public WordBlock3DManager WordBlock3DManager { get; }

    public RocketManager RocketManager { get; }

    public FireworkPlayer Player { get; }

    public FireworkBat Bat { get; }

    public FireworkSign Sign { get; }

    public SpeechBubble SpeechBubble { get; }

    public FireworkCrowdManager CrowdManager { get; }

    /// <summary>
    /// After ResetRound this looks only at the gaps that were still open, so right answers from
    /// earlier attempts need not be given again.
    /// </summary>
    public bool IsRoundCompleted => SentenceData.GetResult() == FireworksSentenceInstance.Result.AllCorrect;

    private FireworksCurriculumData Current => _curriculumData[CurrentRound - 1];

    /// <summary>Chooses the words that have a question and an answer with gaps, and places everything on the stage.</summary>
    public void Init(List<CurriculumWord> curriculumWords)
    {
        // FindMaterial returns null for an unusable word and OfType drops it, so the list keeps
        // the order of the words but can be shorter. If it is empty, the first NextRound returns
        // false.
        _curriculumData = [.. curriculumWords.Select(FindMaterial).OfType<FireworksCurriculumData>()];
        Hud.Instantiate();
        Bat.Instantiate();
        Sign.Instantiate(Spots.Sign);
        SpeechBubble.Instantiate(Spots.Question);
        SpeechBubble.SetActive(false);
        WordBlock3DManager.Instantiate(Spots.Sentence);
        CrowdManager.Instantiate();
    }

    /// <returns>Whether there is another round.</returns>
    public bool NextRound()
    {
        // The counter moves before the check. With two usable words the limit is Min(4, 2) = 2, so
        // the third call sets it to 3 and returns false. Current would then index past the end of
        // the list, so nothing may read it after that.
        CurrentRound++;
        if (CurrentRound > Math.Min(FireworkActivitySettings.MaximumRound, _curriculumData.Count))
            return false;
        var (word, answer, question, cloze) = Current;
        Log.Info($"#FireworkGame#[FireworkGame] Current Curriculum Data is for word {word}, "
            + $"question {question.CreateSentence()}, answer {answer.CreateSentence(word)}");
        var clips = RecordingsOf(answer).GetVoiceOverStructure(word.ID, FireworkActivity.Narrator).AudioClips;
        // Only the last token is ever split, so the gap positions stay valid: "dog." at position 3
        // becomes "dog" at 3 and "." at 4.
        var tokens = FireworksSentenceInstance.SplitPunctuation(answer.SubstituteWords(word));
        SentenceData = new FireworksSentenceInstance(question.CreateSentence(), tokens, RocketManager.TotalRockets, cloze, clips);
        _hadWrongAnswer = false;
        WordBlock3DManager.Clear();
        SpeechBubble.SetActive(false);
        return true;
    }

    public IEnumerator RevealPicture()
    {
        // Opens the result for the new round. Until this runs, the flag left by the previous round
        // still makes RegisterResult do nothing.
        DidRegisterResult = false;
        Bat.Play(BatMoves.FireworkSpin);
        yield return BatSpinsMs;
        Sign.SetPicture(Activity.AssetLoader.Get<WordAssets>(Current.Word.ID)!.Texture);
        yield return LookAtPictureMs;
    }

    public IEnumerator AskQuestion()
    {
        yield return ShortPauseMs;
        if (SentenceData.SpeechText is not { } question)
        {
            yield return NoQuestionMs;
            yield break;
        }

        SpeechBubble.SetActive(true);
        SpeechBubble.SetText(question);
        yield return PlayQuestionAudio(question);
    }

    /// <summary>Plays the bat's voice-over for the text, or else the narrator's. A text without a voice-over stays silent.</summary>
    public IEnumerator PlayQuestionAudio(string text)
    {
        var name = AssetHelper.SanitizeMemberName(text);
        if (EnumUtil.TryParse(typeof(Assets.Activities.VoiceOver.Bat), name, out var line) || EnumUtil.TryParse(FireworkActivity.Narrator, name, out line))
        {
            var question = FMODEvent.PlayOneShotWithAsset(Activity, line!);
            Bat.Animator.SpeakWhile(question);
            yield return question;
        }
    }

    public IEnumerator FireRocketsToCreateSentence()
    {
        // All words are still hidden here, so only gaps and punctuation show until
        // FillMissingWords uncovers the other words, burst by burst. The barrier holds back the
        // choices until those flights are over.
        WordBlock3DManager.SetSentence(SentenceData.ClozeSentence, WordBlock3DManager.NoCursor, tween: false);
        var flights = Activity.NewBarrier();
        foreach (var word in SentenceData.MakeWordsThatAreNotAnswers())
        {
            flights.Add(RocketManager.FireRockets(word, WordBlock3DManager, FillMissingWords));
            yield return RocketManager.OneAfterAnotherMs;
        }

        yield return flights;
        yield return OfferChoices(replace: true);
    }

    public IEnumerator WaitForClozes()
    {
        State = GameState.WaitingForClozes;
        Player.PlayAnimation(Moves.FireworkIdle);
        var gaps = SentenceData.ClozeIndexes;
        // The -1 differs from any real count, so the first pass always draws. With gaps at
        // positions 2 and 5, the cursor stands at 2 while no rocket is lit and at 5 after one.
        // After two there is no cursor, which also keeps gaps[now.Lit] in range, and the loop
        // ends. Lit rockets count, not selected ones, so the avatar has to reach them first.
        var shown = (Chosen: -1, Lit: 0);
        while (shown.Lit < gaps.Length)
        {
            RocketManager.DetectTappingOnRockets(gaps.Length);
            var now = (Chosen: RocketManager.SelectedRockets.Count, Lit: RocketManager.LitCount);
            if (now != shown)
            {
                var preview = SentenceData.MakeSentenceWithPreviewTexts(RocketManager.SelectedRockets.ConvertAll(static rocket => rocket.Text));
                WordBlock3DManager.SetSentence(preview, now.Lit < gaps.Length ? gaps[now.Lit] : WordBlock3DManager.NoCursor, tween: true);
            }

            shown = now;
            yield return null;
        }
    }

    public IEnumerator LaunchRockets()
    {
        State = GameState.LaunchingRockets;
        // The gesture is only scheduled, so it plays while the launch below is already running.
        NewScheduleOnce(LaunchGestureDelayMs, () =>
        {
            Bat.Play(BatMoves.FireworkLaunch);
            Player.PlayAnimation(Moves.FireworkLaunch);
        });
        yield return RocketManager.LaunchRockets(SentenceData, WordBlock3DManager, OnExploded);
        SpeechBubble.SetActive(false);
        Player.StartBacktracking(WalkBackSeconds);
    }

    /// <summary>
    /// Needs at least one gap without a right answer, because OfferChoices reads ClozeIndexes[0]
    /// after the filled gaps have been removed.
    /// </summary>
    public IEnumerator ResetRound()
    {
        yield return ShortPauseMs;
        // The first failure settles the round: if a later attempt succeeds, the call in Celebrate
        // has no effect.
        RegisterResult(success: false);
        React(BatMoves.FireworkWrong1, Moves.FireworkTryAgain1, Moves.FireworkTryAgain2);
        CrowdManager.Dispointing();
        yield return DisappointmentMs;
        yield return AskQuestion();
        // Must come before OfferChoices, which takes both the word choices and the cursor from the
        // remaining gaps. If gaps 2 and 5 were open and only 2 was answered rightly, just 5 is
        // left.
        SentenceData.ReformClozeIndexes();
        yield return OfferChoices(replace: false);
    }

    public IEnumerator Celebrate()
    {
        yield return ShortPauseMs;
        RegisterResult(success: true);
        React(BatMoves.FireworkCelebrate1, Moves.FireworkCelebrate1, Moves.FireworkCelebrate2);
        CrowdManager.Celebrating();
        yield return CelebrationMs;
    }

    /// <summary>Records the result of the round. Only the first call in a round has an effect.</summary>
    public void RegisterResult(bool success)
    {
        if (DidRegisterResult)
            return;
        DidRegisterResult = true;
        Activity.LearningElementTracker?.RegisterResult(Current.Word.ID, Activity.ActivityData.LearningCategory, success);
    }

    public IEnumerator Quit()
    {
        // As an iterator, Quit hides the rockets when the routine is run, not when the method is
        // called.
        RocketManager.HideAllRockets();
        yield break;
    }

    /// <summary>Reveals a word of the sentence when its rocket bursts.</summary>
    public void FillMissingWords(int index, string word, bool isCorrect)
    {
        // The index is a position in the sentence, whereas OnExploded gets the number of a gap.
        // The text comes from FullSentence, not from the word passed in.
        SentenceData.FillClozeSentence(index);
        ShowSentence();
    }

    /// <summary>Fills a gap, or leaves it open, when one of the child's rockets bursts.</summary>
    public void OnExploded(int clozeIndex, string pickedWord, bool isCorrect)
    {
        if (!isCorrect)
        {
            _hadWrongAnswer = true;
            // No answer is stored, so ReformClozeIndexes will keep this gap. Redrawing replaces
            // the preview of the wrong word with an open gap.
            ShowSentence();
            return;
        }

        // Has to precede the IsRoundCompleted check below, which compares the stored answers with
        // the full sentence. In a flawless round only the burst that fills the last gap raises the
        // rocket count.
        SentenceData.SetAnswer(clozeIndex, pickedWord);
        WordBlock3DManager.FillSentence(pickedWord, SentenceData.ClozeIndexes[clozeIndex], WordBlock3DManager.NoCursor, "green");
        if (IsRoundCompleted && !_hadWrongAnswer)
            Hud.RocketCount++;
    }

    /// <summary>Returns the question, the answer and its gaps for a word, or null if the curriculum lacks any of them.</summary>
    private FireworksCurriculumData? FindMaterial(CurriculumWord word)
    {
        var answer = Activity.AssetLoader.Structures.GetValueOrDefault(word);
        var question = Activity.AssetLoader.Questions.GetValueOrDefault(word)?.QuestionStructure;
        if (answer == null || question == null)
            return null;
        // A structure without gap positions counts as unusable, since a round needs at least one
        // gap to offer choices for.
        var cloze = CollectionManager.ClozeStructureCollection.FirstOrDefault(cloze => cloze.Structure?.ID == answer.ID);
        return cloze is { ClozeIndices.Count: > 0 } ? new FireworksCurriculumData(word, answer, question, cloze) : null;
    }

    private StructureAssets RecordingsOf(CurriculumStructure structure) => Activity.AssetLoader.Get<StructureAssets>(structure.ID)!;

    private IEnumerator OfferChoices(bool replace)
    {
        RocketManager.SpawnRockets(SentenceData.MakeWordChoicesList(), replace);
        yield return RocketsSettleMs;
        ShowSentence(SentenceData.ClozeIndexes[0]);
    }

    private void ShowSentence(int cursor = WordBlock3DManager.NoCursor) => WordBlock3DManager.SetSentence(SentenceData.ClozeSentence, cursor, tween: true);

    private void React(Animation batAnimation, Animation childAnimation, Animation childAlternative)
    {
        // LaunchRockets may have started a one-second walk back that ends by playing the idle
        // animation. It is stopped before the reaction so that the two do not compete for the
        // avatar.
        Bat.Play(batAnimation);
        Player.StopBacktracking();
        Player.PlayAnimation(Rand.NextBool(0.5f) ? childAnimation : childAlternative);
    }

    /// <summary>The word, sentence, question and gaps of one round.</summary>
    private sealed record FireworksCurriculumData(
        CurriculumWord Word, CurriculumStructure Answer, CurriculumStructure Question, CurriculumClozeStructure ClozeStructure);
}
