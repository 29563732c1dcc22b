using System.Collections;
using Client.Activities.Common.UITutorial;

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
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(() => Tutorial.AddSequence(new MonkeyIntroducesDrawing(Tutorial, Activity)));
    }

    protected override IEnumerator End()
    {
        SetStruggling(Struggling, false);
        ResumeActivity();
        yield return base.End();
    }
}
