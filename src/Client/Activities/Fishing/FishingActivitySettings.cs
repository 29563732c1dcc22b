namespace Client.Activities.Fishing;

/// <summary>The numbers by which fishing is tuned.</summary>
public static class FishingActivitySettings
{
    /// <summary>Seconds after which a waiting pelican thinks of saying its word again.</summary>
    public const float PlaySpokenWordTime = 2;

    /// <summary>It keeps quiet until more whole seconds than these have passed since it last spoke.</summary>
    public const float PlaySpokenWordTimeGap = 2;

    /// <summary>Each lane has a speed of its own between these two, in metres a second.</summary>
    public const float FishSpeedMin = 0.5f;

    public const float FishSpeedMax = 0.85f;
    public const int TotalPelicanForMatchingGame = 6;
    public const float SpecialFishChance = 0.02f;
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;
}
