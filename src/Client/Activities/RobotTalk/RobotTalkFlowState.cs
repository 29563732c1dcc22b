namespace Client.Activities.RobotTalk;

/// <summary>The states of robot talk. Each one lasts long enough for the tutor to interrupt the game.</summary>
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
