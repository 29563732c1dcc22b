using System.Collections;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Velmont.Wrenfold.API.Models.Shared;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Client.Activities.MushroomCollector.Tutorials;

/// <summary>The tutor asks whether he shall explain the listening game.</summary>
public sealed class MonkeyOffersMushroomTutorial(UITutorialSpots tutorial, MushroomActivity activity) : MushroomBaseTutorial(tutorial, activity)
{
    public const InGameFlags Struggling = InGameFlags.MushroomActivity_PlayerIsStillStruggling;

    protected override bool HideCommonUI => false;

    /// <summary>Straight after an explanation, only a child who has struggled is asked.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, MushroomActivity activity)
    {
        if (GameManager.Mode == GameMode.LearningJourney || !activity.ActivityData.IsSpoken || tutorial.SequenceAny() && !Flags.GetFlag(Struggling, false))
            return false;
        tutorial.AddSequence(new MonkeyOffersMushroomTutorial(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        while (Activity.MushroomActivityState == ActivityState.NotStarted)
            yield return null;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(Accept);
    }

    protected override IEnumerator End()
    {
        Flags.Set(Struggling, TutorialPlayerNotStruggle);
        ResumeActivity();
        yield return base.End();
    }

    private static IEnumerator RestartMushroomActivityInDefaultArea(ActivitySequence sequence, ActivityVariationExecutor places)
    {
        Flags.Set(Struggling, TutorialPlayerNotStruggle);
        MonkeyIntroducesMushroomListenUnderstandWord.ForceEligible = true;
        yield return places.SetCustomArea(AreaNames.Mushroom_World);
        sequence.Restart();
    }

    private void Accept()
    {
        var sequence = Activity.ActivitySequence;
        if (Activity.SelectedAreaName != AreaNames.Mushroom_World && sequence.ActivityVariationExecutor is { } places)
        {
            GlobalScope.Instance!.NewCoroutine(() => RestartMushroomActivityInDefaultArea(sequence, places));
            return;
        }

        var introduction = new MonkeyIntroducesMushroomListenUnderstandWord(Tutorial, Activity);
        sequence.CommonUIBlockers.Add(introduction.MonkeyTutorial);
        Tutorial.AddSequence(introduction);
    }
}
