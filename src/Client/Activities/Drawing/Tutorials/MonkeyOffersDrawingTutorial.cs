using System.Collections;
using Client.Activities.Common.UITutorial;
using ActivityGameState = Client.Activities.Drawing.DrawingActivity.ActivityGameState;

namespace Client.Activities.Drawing.Tutorials;

/// <summary>The step in which the tutor asks after the introduction whether the child wants to hear it once more.</summary>
public sealed class MonkeyOffersDrawingTutorial(UITutorialSpots tutorial, DrawingActivity activity) : DrawingBaseTutorial(tutorial, activity)
{
    /// <summary>Queues the step, but only behind the introduction. In later classes <see cref="MonkeyTracksDrawing"/> helps a child who struggles.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, DrawingActivity activity)
    {
        // The flag means that MonkeyTracksDrawing gave advice in an earlier class. A child who has played before needs no offer.
        if (!tutorial.SequenceAny() || IsStruggling(Struggling))
            return false;
        tutorial.AddSequence(new MonkeyOffersDrawingTutorial(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        yield return base.Await();
        yield return WaitUntilClassHasBegun();
        // The question would cover the painting and the verdict on it.
        yield return WaitWhile(ActivityGameState.CorraReacted);
        // A suspension would freeze the easel while it folds up. It also takes the child that long to come out from behind the other easels.
        while (Activity.ViewingSequence)
            yield return null;
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(ExplainAgain, recommends: false, repeats: true);

        void ExplainAgain() => Tutorial.AddSequence(new MonkeyIntroducesDrawing(Tutorial, Activity) { IsRepetition = true });
    }

    protected override IEnumerator End()
    {
        SetStruggling(Struggling, false);
        ResumeActivity();
        yield return base.End();
    }
}
