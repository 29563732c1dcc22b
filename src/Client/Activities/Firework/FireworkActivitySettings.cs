namespace Client.Activities.Firework;

/// <summary>The tuning values of the firework show.</summary>
public static class FireworkActivitySettings
{
    /// <summary>The greatest number of rounds in a show; there are fewer if there are not enough usable words.</summary>
    public const int MaximumRound = 4;

    /// <summary>The number of failed launches in a row after which the tutor encourages the child.</summary>
    public const int NumberOfFailTimesBeforeMonkeyShowsUp = 2;

    /// <summary>Whether the rockets shake now and then while none is selected.</summary>
    public static bool RocketShaking => true;
}
