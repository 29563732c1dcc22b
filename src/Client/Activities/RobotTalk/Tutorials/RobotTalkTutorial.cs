using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>The tutorial of robot talk. The tutor explains the first game, and offers to explain it again before later ones.</summary>
public sealed class RobotTalkTutorial : UIActivityTutorialSpots
{
    public RobotTalkTutorial(RobotTalkActivity activity)
    {
        MonkeyTeachesHowToPlay.TryAdd(this, activity);
        MonkeyOffersTutorial.TryAdd(this, activity);
        MonkeyOverridePrompt.Began += MonkeyOffersTutorial.MarkPlayerAsStruggle;
        // Cleanup is not called when the activity is quit before it has started.
        Deleted += _ => Cleanup();
    }

    public override void Cleanup()
    {
        MonkeyOverridePrompt.Began -= MonkeyOffersTutorial.MarkPlayerAsStruggle;
        base.Cleanup();
    }
}
