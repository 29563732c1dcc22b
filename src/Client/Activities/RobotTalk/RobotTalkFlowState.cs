namespace Client.Activities.RobotTalk;

/// <summary>Where a talk with the robot is. Each state lasts long enough for the tutor to step in.</summary>
public enum RobotTalkFlowState
{
    NotStarted,
    EveryoneGatherUp,
    PrepareContent,
    Bot1Speaks,
    Bot2Speaks,
    PlayerSpeaks,
    RobotSpeaks,
    EveryoneReact,
    RoundEnds,
    CompleteRound,
    CompleteActivity,
}
