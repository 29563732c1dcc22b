using System.Collections;
using Client.Activities.Common.UITutorial;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>A step of the tutor that follows the flow of robot talk.</summary>
public abstract class RobotTalkBaseTutorial(UITutorialSpots tutorial, RobotTalkActivity activity) : TutorialMonkeySequence(tutorial, activity)
{
    protected RobotTalkActivity Activity { get; } = activity;

    public static IEnumerator WaitUntil(RobotTalkActivity activity, RobotTalkFlowState state)
    {
        while (activity.FlowState != state)
            yield return null;
    }

    public static IEnumerator WaitWhile(RobotTalkActivity activity, RobotTalkFlowState state)
    {
        while (activity.FlowState == state)
            yield return null;
    }

    public IEnumerator WaitUntil(RobotTalkFlowState state) => WaitUntil(Activity, state);

    public IEnumerator WaitWhile(RobotTalkFlowState state) => WaitWhile(Activity, state);
}
