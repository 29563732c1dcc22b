using System.Collections;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Phase = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>After his explanation, the tutor asks whether he shall give it once more.</summary>
public sealed class MonkeyOffersDrawingTutorial(UITutorialSpots tutorial, DrawingActivity activity) : DrawingBaseTutorial(tutorial, activity)
{
    public static bool TryAdd(UITutorialSpots tutorial, DrawingActivity activity)
    {
        if (!tutorial.SequenceAny() || Pellora.WorldService!.FlagStore.GetFlag(Struggling, false))
            return false;
        tutorial.AddSequence(new MonkeyOffersDrawingTutorial(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntilClassHasBegun();
        // The question would cover the painting and the verdict on it.
        yield return WaitWhile(Phase.CorraReacted);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(() => Tutorial.AddSequence(new MonkeyIntroducesDrawing(Tutorial, Activity)));
    }

    protected override IEnumerator End()
    {
        Pellora.WorldService!.FlagStore.Set(Struggling, TutorialPlayerNotStruggle);
        ResumeActivity();
        yield return base.End();
    }
}
