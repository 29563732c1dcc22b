namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>How long the match master games are.</summary>
public static class MatchMasterActivitySettings
{
    public const int MaxRounds = 3;
}
