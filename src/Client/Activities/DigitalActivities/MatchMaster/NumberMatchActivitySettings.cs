namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>How far the matching game counts.</summary>
public static class NumberMatchActivitySettings
{
    public const int MaxNumbers = 15;
}
