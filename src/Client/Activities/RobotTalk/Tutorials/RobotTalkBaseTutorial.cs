using System.Collections;
using Client.Activities.Common.UITutorial;
using Tech.Flow;

namespace Client.Activities.RobotTalk.Tutorials;

/// <summary>Base of the tutor's steps in robot talk, except those that derive from <c>MonkeyAsks</c>.</summary>
public abstract class RobotTalkBaseTutorial(UITutorialSpots tutorial, RobotTalkActivity activity)
    : TutorialActivitySequence<RobotTalkActivity, RobotTalkFlowState>(tutorial, activity)
{
    protected override RobotTalkFlowState CurrentActivityState => Activity.FlowState;

    /// <summary>A routine that waits for a state on behalf of a step with another base class.</summary>
    public static IEnumerator WaitUntil(RobotTalkActivity activity, RobotTalkFlowState state) => new WaitUntil(() => activity.FlowState == state);

    /// <summary>A routine that waits for the end of a state on behalf of a step with another base class.</summary>
    public static IEnumerator WaitWhile(RobotTalkActivity activity, RobotTalkFlowState state) => new WaitUntil(() => activity.FlowState != state);
}
