using System.Collections;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>The step in which the tutor asks a child who has struggled whether to explain the game again.</summary>
public sealed class MonkeyOffersFishingTutorial(UITutorialSpots tutorial, FishingActivity activity) : FishingBaseTutorial(tutorial, activity)
{
    /// <summary>Queues the step if the child has struggled, this is a listening game, and no other step is queued.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, FishingActivity activity)
    {
        if (!LearningCategorySupported(activity.ActivityData.LearningCategory) || tutorial.SequenceAny() || !IsStruggling(Struggling))
            return false;
        tutorial.AddSequence(new MonkeyOffersFishingTutorial(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitWhile(FishingActivity.ActivityState.NotStarted);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(OnAccept, OnReject);
    }

    protected override IEnumerator End()
    {
        SetStruggling(Struggling, false);
        yield return base.End();
    }

    private void OnAccept() => Tutorial.AddSequence(new MonkeyIntroducesFishingListenUnderstandWord(Tutorial, Activity));

    private void OnReject() => Tutorial.AddSequence(new MonkeyEncouragesFishing(Tutorial, Activity));
}
