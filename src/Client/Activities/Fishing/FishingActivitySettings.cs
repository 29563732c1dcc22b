namespace Client.Activities.Fishing;

/// <summary>The tuning values of fishing.</summary>
public static class FishingActivitySettings
{
    /// <summary>The period in seconds after which a waiting pelican considers repeating its word.</summary>
    public const float PlaySpokenWordTime = 2;

    /// <summary>A pelican repeats its word only when more whole seconds than this have passed since it last began to speak.</summary>
    public const float PlaySpokenWordTimeGap = 2;

    /// <summary>The pelicans of a game, which has one round for each.</summary>
    public const int TotalPelicanForMatchingGame = 6;

    /// <summary>The lower bound of a lane's speed, in metres a second.</summary>
    public const float FishSpeedMin = 0.5f;

    /// <summary>The upper bound of a lane's speed, in metres a second.</summary>
    public const float FishSpeedMax = 0.85f;

    /// <summary>The probability that a special fish joins a round.</summary>
    public const float SpecialFishChance = 0.02f;

    /// <summary>The wrong catches in a row after which the tutor encourages the child.</summary>
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;
}
