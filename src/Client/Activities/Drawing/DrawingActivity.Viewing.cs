/*
 * Runs the visit to one easel as a coroutine, which StartViewingPainting begins.
 * RunViewingSequence waits for the stork, then goes through Present, Ask, Judge and
 * CompareThoughts in that order, gives a star or a short pause, zooms out and has the easel packed
 * away. Ask stores the judgement in PlayerIsCorrect, which the later steps read, so they cannot
 * move ahead of it. ViewingSequence is true from the first step to the last, and meanwhile keeps a
 * second visit from starting and the child from receiving input.
 */
using System;
using System.Collections;
using Client.Account;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Physicals.Characters;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using BubbleMoves = Client.Animations.Activities.Drawing.Physicals.Internals.Animation.UI.ArtclassThoughtBubble.ArtclassThoughtBubbleAnimations;
using Garden = Client.Areas.Generated.Formal_GardenAreaData.Global;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController.StudentArtClassAnimControllerAnimations;
using Question = Client.FMOD.Generated.BankEvents.FMODBanks.Painting_Bank.ArtClass_Corra_Question.Parameters;
using Sounds = Client.FMOD.Banks.Painting.sfx.Activities.Painting;
using StorkMoves = Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations;
using Verdict = Client.FMOD.Generated.BankEvents.FMODBanks.Painting_Bank.ArtClass_Corra_Answer.Parameters;
using Voices = Client.FMOD.Banks.Painting.vo.Activities.Painting;

namespace Client.Activities.Drawing;

// One visit to an easel, from the child's arrival until the easel is packed away.
public sealed partial class DrawingActivity
{
    private const float QuickFadeSeconds = 0.2f;
    private const float SlowFadeSeconds = 0.5f;
    private const float ZoomOutSeconds = 1;
    private const int WithoutStarMs = 500;
    private const int AfterVerdictMs = 2000;

    /// <summary>
    /// Bool parameters of the stork's animator that a visit may leave true. ResetReactions clears
    /// them, so a new bool that a visit sets belongs here too.
    /// </summary>
    private static readonly string[] StorkReactions =
    [
        StorkMoves.Parameters.FinishedTalking, StorkMoves.Parameters.StudentWroteIncorrectAnswer,
        StorkMoves.Parameters.PositiveReaction, StorkMoves.Parameters.BubbleMergeComplete,
    ];

    /// <summary>
    /// Kept so that StopActivity can end a visit that is still under way.
    /// </summary>
    private Coroutine? _viewing;
    /// <summary>
    /// The stork's walk to the current easel, which PlayTurn starts without waiting for it.
    /// StopActivity ends it.
    /// </summary>
    private Coroutine? _teachersWalk;

    /// <summary>Whether the child is visiting an easel.</summary>
    public bool ViewingSequence { get; private set; }

    /// <summary>Whether the child's last judgement was right.</summary>
    public bool PlayerIsCorrect { get; private set; }

    private static Animator ChildAnimator => Child.Controller.Animator;

    private Animator StorkAnimator => Stork.ActorController.Animator;

    /// <summary>
    /// Called when the child interacts with an easel. An interaction during a visit is ignored, so
    /// two sequences never drive the same animators and camera at once.
    /// </summary>
    public void StartViewingPainting(PainterData painter)
    {
        if (!ViewingSequence)
            _viewing = NewCoroutine(() => RunViewingSequence(painter));
    }

    public override void StopActivity()
    {
        base.StopActivity();
        _viewing?.Delete();
        _teachersWalk?.Delete();
    }

    /// <summary>Reports the child's answer to the learning model, and a right one also as an event of the world.</summary>
    public void RegisterResult(bool correct)
    {
        // The result counts for the word in the picture, not for the word in the title. Without a
        // tracker nothing is recorded, but the world event below is still reported.
        LearningElementTracker?.RegisterResult(CurrentPainter!.DisplayedItem.Word.ID, ActivityData.LearningCategory, correct);
        if (correct)
            InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.ScoreActivity, $"{ActivitySequence.Type}/ConvictLyingArtists");
    }

    /// <summary>Shows in the stork's thought bubble whether the title is true.</summary>
    public void DisplayTeacherThoughtBubble()
    {
        ChildAnimator.SetTrigger(Moves.Parameters.ArtClassStorkThoughtBubbleDisplayed);
        CurrentPainter!.Easel.ShowTeacherThoughtBubble();
    }

    private IEnumerator RunViewingSequence(PainterData painter)
    {
        ViewingSequence = true;
        // The child can reach the easel before the stork, whose walk runs in its own coroutine, so
        // this checks once per frame until she is at the same easel.
        while (Stork.ArtClassBehaviour!.Easel != painter.Easel)
            yield return null;
        yield return Present(painter);
        yield return Ask(painter);
        yield return Judge(painter);
        yield return CompareThoughts(painter);
        // A right answer waits for the star animation, a wrong one just for 500 ms.
        yield return PlayerIsCorrect ? Hud.RunGoldStarAnim() : WithoutStarMs;
        ShowButterflies(true);
        GameState = ActivityGameState.CorraReacted;
        yield return AfterVerdictMs;
        yield return ActivityCamera!.MoveTo(Garden.DrawingActivity_DrawingActivityCamera, ZoomOutSeconds);
        // The last painter walks to its seat in the celebration.
        yield return painter.Bot.PutAwayEasel(sitdown: NumPaintingsLeftToView > 1);
        // The painting is taken after the bot has finished putting the easel away, which the step
        // above waits for.
        painter.Easel.TakePainting();
        // The reactions are cleared before ViewingSequence turns false, because from then on a new
        // visit may start, and it must not begin with the verdict of this one.
        ResetReactions();
        ChildAnimator.SetBool(Moves.Parameters.ArtClassPlayerWasCorrect, false);
        ViewingSequence = false;
    }

    private IEnumerator Present(PainterData painter)
    {
        ShowButterflies(false);
        Stork.PlayAnimation(StorkMoves.ArtclassLookIdlePainting, crossfadeDuration: QuickFadeSeconds);
        FMODEvent.PlayOneShot(this, Sounds.StorkHandsBehindBack, Stork.Transform);
        Child.PlayAnimation(Moves.ArtclassIdleLookLeft, crossfadeDuration: QuickFadeSeconds);
        FMODEvent.PlayOneShot(this, Sounds.CameraZoom);
        yield return Enter(ActivityGameState.CameraZoomIn);
        // The bot invokes the callback during its announcement. A callback cannot wait, so it sets
        // the state directly instead of yielding on Enter.
        yield return painter.Bot.AnnouncePainting(() => GameState = ActivityGameState.CameraZoomedIn);
        yield return Enter(ActivityGameState.BotAnnounced);
    }

    private IEnumerator Ask(PainterData painter)
    {
        Stork.PlayAnimation(StorkMoves.ArtclassTalkLoop, crossfadeDuration: SlowFadeSeconds);
        // Waits until the spoken question has ended, so the answer bubble appears only afterwards.
        yield return Say(Voices.ArtClass_Corra_Question, line =>
        {
            line.SetBool(Question.Mode, GameMode == Mode.Read);
            line.SetFloat(Question.Gender, painter.Bot.VoiceGender);
        });
        Stork.PlayAnimation(StorkMoves.ArtclassLookIdlePainting, crossfadeDuration: SlowFadeSeconds);
        painter.Easel.EnablePlayerThoughtBubble();
        ChildAnimator.SetTrigger(Moves.Parameters.ArtClassPlayerStartThinking);
        // Suspends the routine until the child has chosen. Its value is true if the child says
        // that the title fits the picture.
        yield return painter.Easel.PlayerAnswerSelected;
        // The child is right when its answer equals the truth. If the picture shows a cat, the
        // title says dog and the child answers false, then false == false gives true; the answer
        // true would give false.
        PlayerIsCorrect = painter.Easel.PlayerAnswerSelected.Value == painter.PictureMatchesDescription;
        yield return Enter(ActivityGameState.AnswerChosen);
    }

    private IEnumerator Judge(PainterData painter)
    {
        // React sets the animator parameters first, because the waits below are for particular
        // states of the stork's animator.
        React(painter);
        RegisterResult(PlayerIsCorrect);
        yield return Stork.ActorController.WaitUntilCurrentAnimStateIsOnly(StorkMoves.ArtclassLookCloserIdle);
        FMODEvent.PlayOneShot(this, PlayerIsCorrect ? Sounds.StorkCheckWork : Sounds.IncorrectAnswerStorkCheck);
        yield return Stork.ActorController.WaitUntilCurrentAnimStateIsOnly(StorkMoves.ArtclassTalkEnter2);
        yield return Say(Voices.ArtClass_Corra_Answer, line =>
        {
            // The same voice gender goes to the question and the verdict, so that both lines speak
            // of the classmate consistently.
            line.SetFloat(Verdict.Gender, painter.Bot.VoiceGender);
            // In both parameters of the voice event, 0 stands for a right answer.
            line.SetBool(Verdict.PlayerCorrect, !PlayerIsCorrect);
            line.SetBool(Verdict.KidCorrect, !painter.PictureMatchesDescription);
        });
    }

    /// <summary>Lets the stork say a line.</summary>
    private FMODEvent Say(Voices line, Action<FMODEvent> setParameters)
    {
        // Returns the playing event, so that a caller can yield on it until the line is over. The
        // stork's speaking animation is tied to the same event.
        var voice = FMODEvent.PlayOneShot(this, line, setParamFunc: setParameters);
        StorkAnimator.SpeakWhile(voice);
        return voice;
    }

    private void React(PainterData painter)
    {
        var bubbles = painter.Easel.Layout.ThoughtBubblesAnimator;
        bubbles.SetTrigger(BubbleMoves.Parameters.PlayerSelectionMade);
        bubbles.SetBool(BubbleMoves.Parameters.PositiveReaction, PlayerIsCorrect);
        bubbles.SetTrigger(BubbleMoves.Parameters.TeacherStartedThinking);
        ChildAnimator.SetTrigger(Moves.Parameters.ArtClassPlayerFinishedThinking);
        ChildAnimator.SetBool(Moves.Parameters.ArtClassPlayerWasCorrect, PlayerIsCorrect);
        // Only a written title can be seen to be wrong, so in Listen mode this stays false even if
        // the title does not match the picture.
        StorkAnimator.SetBool(StorkMoves.Parameters.StudentWroteIncorrectAnswer, GameMode == Mode.Read && !painter.PictureMatchesDescription);
        StorkAnimator.SetBool(StorkMoves.Parameters.PositiveReaction, PlayerIsCorrect);
        StorkAnimator.SetTrigger(StorkMoves.Parameters.PlayerAnswerSelected);
        // She claps twice for attention.
        if (!PlayerIsCorrect)
            FMODEvent.PlayOneShot(this, Sounds.StorkClapping);
    }

    private IEnumerator CompareThoughts(PainterData painter)
    {
        var bubbles = painter.Easel.Layout.ThoughtBubblesAnimator;
        DisplayTeacherThoughtBubble();
        FMODEvent.PlayOneShot(this, painter.PictureMatchesDescription ? Sounds.UI_Tick_Stork : Sounds.UI_Cross_Stork);
        // The narrator's recording is that of the displayed item, so the stork names what the
        // picture really shows, even when the title is false.
        yield return painter.Say(NarratorVoice, Stork, this);
        yield return Stork.ActorController.WaitUntilCurrentAnimStateIsOnly(StorkMoves.ArtclassTalkLoop);
        // Set only once she is back in the talk loop, after her sentence has ended.
        StorkAnimator.SetBool(StorkMoves.Parameters.FinishedTalking, true);
        bubbles.SetBool(BubbleMoves.Parameters.TeacherFinishedThinking, true);
        FMODEvent.PlayOneShot(this, PlayerIsCorrect ? Sounds.Correct_Answer_Bling_11 : Sounds.IncorrectAnswer);
        // Polls each frame until the two bubbles have merged. Hiding them or telling the stork
        // earlier would cut the merge animation short.
        while (!AnimationUtility.CurrentStateIs(bubbles, BubbleMoves.MergeComplete))
            yield return null;
        StorkAnimator.SetBool(StorkMoves.Parameters.BubbleMergeComplete, true);
        ChildAnimator.SetTrigger(Moves.Parameters.ArtClassStorkFinishedTalking);
        painter.Easel.HideThoughtBubbles();
    }

    /// <summary>
    /// Also called by Cleanup, because an activity that ends in the middle of a visit never reaches
    /// the reset in RunViewingSequence.
    /// </summary>
    private void ResetReactions()
    {
        foreach (var reaction in StorkReactions)
            StorkAnimator.SetBool(reaction, false);
    }
}
