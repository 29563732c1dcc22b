namespace Client.Activities.Songs;

/// <summary>The tuning values of the song selection screen and of the picture board.</summary>
public static class SongsActivitySettings
{
    /// <summary>Whether a chosen picture stays on the board, so that it can fill several slots.</summary>
    public static bool MultipleItemSelection { get; } = true;

    public static int MaximumSongVariationsToDisplay { get; } = 6;

    /// <summary>The greatest number of songs in a single row. The selection screen shows more of them in two rows.</summary>
    public static int MaximumSongVariationsForOneRow { get; } = 4;

    /// <summary>The divisor of a card's exit time when the screen does not wait for the whole animation.</summary>
    public static float SecondRowAnimationDelayDivider { get; } = 2;
}
