namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The number of rounds in the match master games.</summary>
public static class MatchMasterActivitySettings
{
    public const int MaxRounds = 3;
}
