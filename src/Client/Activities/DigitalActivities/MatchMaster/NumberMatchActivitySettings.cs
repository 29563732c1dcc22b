namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The range of the number matching game.</summary>
public static class NumberMatchActivitySettings
{
    /// <summary>The highest number that appears.</summary>
    public const int MaxNumbers = 15;
}
