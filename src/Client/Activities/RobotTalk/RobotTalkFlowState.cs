namespace Client.Activities.RobotTalk;

/// <summary>The steps of robot talk. Each state lasts long enough for the tutor to step in.</summary>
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
