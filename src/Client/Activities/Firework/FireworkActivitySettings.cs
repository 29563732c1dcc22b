namespace Client.Activities.Firework;

/// <summary>How long a firework show lasts, and when it helps.</summary>
public static class FireworkActivitySettings
{
    public const int MaximumRound = 4;

    /// <summary>Failed launches in a row.</summary>
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;

    /// <summary>Whether rockets that nobody chooses ask for attention.</summary>
    public static bool RocketShaking => true;
}
