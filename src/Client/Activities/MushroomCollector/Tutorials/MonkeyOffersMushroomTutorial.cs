using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>The step in which the tutor asks whether to explain the listening game.</summary>
public sealed class MonkeyOffersMushroomTutorial(UITutorialSpots tutorial, MushroomActivity activity) : MushroomBaseTutorial(tutorial, activity)
{
    public const InGameFlags Struggling = InGameFlags.MushroomActivity_PlayerIsStillStruggling;

    protected override bool HideCommonUI => false;

    /// <summary>
    /// Queues the step in the listening game, but not in the learning journey. If the tutor is about to explain the game anyway, only a child who has
    /// struggled is asked.
    /// </summary>
    public static bool TryAdd(UITutorialSpots tutorial, MushroomActivity activity)
    {
        if (GameManager.Mode == GameMode.LearningJourney || activity.ActivityData.LearningCategory != TrackedLearningCategory.ListenUnderstandWord)
            return false;
        if (tutorial.SequenceAny() && !IsStruggling(Struggling))
            return false;
        tutorial.AddSequence(new MonkeyOffersMushroomTutorial(tutorial, activity));
        return true;
    }

    /// <summary>A routine that plays the activity again where the tutor can explain it.</summary>
    public IEnumerator RestartMushroomActivityInDefaultArea()
    {
        var sequence = Activity.ActivitySequence;
        SetStruggling(Struggling, false);
        MonkeyIntroducesMushroomListenUnderstandWord.ForceEligible = true;
        yield return sequence.ActivityVariationExecutor!.SetCustomArea(AreaNames.Mushroom_World);
        sequence.Restart();
    }

    protected override IEnumerator Await()
    {
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        yield return WaitWhile(ActivityState.NotStarted);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(Accept);
    }

    protected override IEnumerator End()
    {
        SetStruggling(Struggling, false);
        ResumeActivity();
        yield return base.End();
    }

    private void Accept()
    {
        var sequence = Activity.ActivitySequence;
        if (Activity.SelectedAreaName != AreaNames.Mushroom_World && sequence.ActivityVariationExecutor != null)
        {
            // The restart ends this step.
            GlobalScope.Instance!.NewCoroutine(RestartMushroomActivityInDefaultArea);
            return;
        }

        var introduction = new MonkeyIntroducesMushroomListenUnderstandWord(Tutorial, Activity);
        sequence.CommonUIBlockers.Add(introduction.MonkeyTutorial);
        Tutorial.AddSequence(introduction);
    }
}
