using System.Collections;
using Client.Activities.Common.UITutorial;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>The step in which the tutor asks whether the child wants an explanation of the game.</summary>
public sealed class MonkeyOffersTutorial(UITutorialSpots tutorial, RobotTalkActivity activity) : RobotTalkBaseTutorial(tutorial, activity)
{
    private const InGameFlags Struggling = InGameFlags.PlayerIsStillStruggling_RobotTalkActivity;

    protected override bool HideCommonUI => false;

    /// <summary>Queues the step. If the explanation itself is queued too, only a child who has struggled is asked.</summary>
    public static bool TryAdd(UITutorialSpots tutorial, RobotTalkActivity activity)
    {
        if (tutorial.SequenceAny() && !IsStruggling(Struggling))
            return false;
        tutorial.AddSequence(new MonkeyOffersTutorial(tutorial, activity));
        return true;
    }

    public static void MarkPlayerAsStruggle() => SetStruggling(Struggling, true);

    protected override IEnumerator Await()
    {
        Activity.ActivitySequence.CommonUIBlockers.Add(MonkeyTutorial);
        yield return base.Await();
        yield return WaitWhile(RobotTalkFlowState.NotStarted);
        SuspendActivity();
    }

    protected override IEnumerator Begin()
    {
        yield return base.Begin();
        yield return MonkeyOffersTutorial(() => Tutorial.AddSequence(new MonkeyTeachesHowToPlay(Tutorial, Activity)));
    }

    protected override IEnumerator End()
    {
        SetStruggling(Struggling, false);
        ResumeActivity();
        yield return base.End();
    }
}
