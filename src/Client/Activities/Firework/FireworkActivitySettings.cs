namespace Client.Activities.Firework;

/// <summary>The tuning values of the firework show.</summary>
public static class FireworkActivitySettings
{
    public const int MaximumRound = 4;

    /// <summary>Failed launches in a row.</summary>
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;

    /// <summary>Whether the rockets shake now and then while none is selected.</summary>
    public static bool RocketShaking => true;
}
