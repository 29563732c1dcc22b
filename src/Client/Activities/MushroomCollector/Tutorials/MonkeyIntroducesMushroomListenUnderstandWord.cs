/*
 * Runs the introduction to the listening game as one routine over two rounds. It is queued by
 * TryAdd or by MonkeyOffersMushroomTutorial; Await then blocks the common UI and waits for a
 * question. Begin chains the spoken lines with the walking and collecting steps, which it drives
 * itself instead of queuing them. The routine waits for activity states, so the activity must be
 * resumed before such a wait. Both inner steps lift the ban on moving when they end, so Begin sets
 * it again where the tutor is to speak.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.Screens;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>Two guided rounds: in the first the tutor explains, in the second only his hand helps.</summary>
public sealed class MonkeyIntroducesMushroomListenUnderstandWord : MushroomBaseTutorial
{
    public const int CollectNum = 5;
    public const InGameFlags PlayerHasCompletedThis = InGameFlags.MushroomActivity_PlayerHasCompleted_MonkeyIntroducesMushroomListenUnderstandWord;

    private const int HelloLine = 1;
    private const int ListenLine = 2;
    private const int RunLine = 3;
    private const int PickLine = 4;
    private const int PraiseLine = 5;
    private const int BeforePickingMs = 500;

    private readonly WalkingToMushrooms _walkingToMushrooms;
    private readonly CollectingMushrooms _collectingMushrooms;

    public MonkeyIntroducesMushroomListenUnderstandWord(UITutorialSpots tutorial, MushroomActivity activity) : base(tutorial, activity)
    {
        _walkingToMushrooms = new WalkingToMushrooms(tutorial, activity, SuspendActivity, ResumeActivity);
        _collectingMushrooms = new CollectingMushrooms(tutorial, activity, CollectNum);
    }

    /// <summary>Whether to explain the game after a restart, because the child has asked for it.</summary>
    public static bool ForceEligible { get; set; }

    public static bool IsEligible => IsUnseen(PlayerHasCompletedThis);

    protected override bool HideCommonUI => false;

    /// <summary>Queues the step if it is due, and then also keeps the child from walking until the tutor allows it.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, MushroomActivity activity)
    {
        var isInItsPlace = activity.ActivityData.LearningCategory == TrackedLearningCategory.ListenUnderstandWord
            && activity.SelectedAreaName == AreaNames.Mushroom_World;
        if (!isInItsPlace || !ApplyTutorialForceSetting(ForceEligible || IsEligible))
            return false;
        // Cleared only once the step is queued, so a request survives a call made in another area
        // or learning category.
        ForceEligible = false;
        DenyMoving(true);
        tutorial.AddSequence(new MonkeyIntroducesMushroomListenUnderstandWord(tutorial, activity));
        return true;
    }

    public override void Cleanup()
    {
        // This static switch is set in Await and would otherwise stay on for later games.
        GardenBed.AbortSpecialMushroom = false;
        base.Cleanup();
    }

    protected override IEnumerator Await()
    {
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        yield return WaitUntil(ActivityState.QuestionDisplayed);
        GardenBed.AbortSpecialMushroom = true;
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return ExplainQuestion();
        // Guide leaves out the step's Await, which would wait for QuestionDisplayed although this
        // round has already reached AnswerChoicesAppeared. The second round starts from the
        // question and so uses MainSequenceFunc.
        yield return _walkingToMushrooms.Guide();

        DenyMoving(true);
        yield return BeforePickingMs;
        yield return Say(PickLine);
        yield return _collectingMushrooms.MainSequenceFunc();

        yield return WaitUntil(ActivityState.RoundEnded);
        // This ban lasts into the next round: the walking step lifts it only in its End, after the
        // beds are revealed.
        DenyMoving(true);
        SuspendActivity();
        yield return MonkeySpeaks(Script, PraiseLine);
        yield return MonkeyExits(fadeBackground: true);
        // The next step waits for a new question, which needs a running game.
        ResumeActivity();

        yield return _walkingToMushrooms.MainSequenceFunc();
        yield return _collectingMushrooms.MainSequenceFunc();
    }

    protected override IEnumerator End()
    {
        MarkSeen(PlayerHasCompletedThis);
        DenyMoving(false);
        yield return base.End();
    }

    private IEnumerator ExplainQuestion()
    {
        // TryAdd has already set the ban, but a step queued by MonkeyOffersMushroomTutorial has
        // not gone through TryAdd.
        DenyMoving(true);
        // A child who ran on through the right bed would open it early, and be knocked down beside it.
        GameWorldRuntime.Player.Controller.StopMoving();
        yield return LoadScript();
        SuspendActivity();
        yield return PlayMonkeyTutorials(Script, [HelloLine], fadeBackground: true, monkeyExits: false);
        Tutorial.AddSpot3D(PresentOptions.Instance!.SquirrelPropBone);
        yield return GeneralDelay;
        // Say suspends the activity, which is already suspended, and resumes it at the end. That
        // one resume also ends the suspension begun before the greeting, so the answers can
        // appear.
        yield return Say(ListenLine);

        yield return WaitUntil(ActivityState.AnswerChoicesAppeared);
        // The signs come up before he speaks of them.
        yield return GeneralDelay;
        yield return Say(RunLine);
    }

    private IEnumerator Say(int line)
    {
        SuspendActivity();
        yield return MonkeySpeaks(Script, line);
        ResumeActivity();
    }
}
