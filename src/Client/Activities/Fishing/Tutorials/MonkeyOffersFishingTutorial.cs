using System.Collections;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.Fishing.Tutorials;

/// <summary>The tutor asks a child who has struggled whether he shall explain the game again.</summary>
public sealed class MonkeyOffersFishingTutorial(UITutorialSpots tutorial, FishingActivity activity) : FishingBaseTutorial(tutorial, activity)
{
    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntil(FishingActivity.ActivityState.PelicansLanded);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(() => Tutorial.AddSequence(new MonkeyIntroducesFishingListenUnderstandWord(Tutorial, Activity)));
        IsStruggling = false;
    }
}
