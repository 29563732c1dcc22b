/*
 * Offers the explanation again when the struggling flag is set, as MonkeyEncouragesFireworks does.
 * Await holds until the activity has started and suspends it, Begin asks, and End clears the flag
 * without looking at the answer.
 */
using System.Collections;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.Firework.Tutorials;

/// <summary>The step in which the tutor asks a child who struggled last time whether to explain the show again.</summary>
public sealed class MonkeyOffersFireworksTutorial(UITutorialSpots tutorial, FireworkActivity activity) : FireworkBaseTutorial(tutorial, activity)
{
    protected override bool HideCommonUI => false;

    public static bool TryAdd(UITutorialSpots tutorial, FireworkActivity activity)
    {
        if (tutorial.SequenceAny() || !IsStruggling(Struggling))
            return false;
        tutorial.AddSequence(new MonkeyOffersFireworksTutorial(tutorial, activity));
        return true;
    }

    protected override IEnumerator Await()
    {
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        yield return WaitWhile(FireworkActivity.ActivityState.NotStarted);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        // Adds the step directly rather than through its TryAdd, which tests whether the
        // introduction is still unseen; a repeat is wanted here even for a child who has seen it.
        yield return MonkeyOffersTutorial(() => Tutorial.AddSequence(new MonkeyIntroducesFireworks(Tutorial, Activity)));
    }

    protected override IEnumerator End()
    {
        SetStruggling(Struggling, false);
        yield return base.End();
    }
}
