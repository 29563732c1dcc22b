namespace Client.Sequences.EndGameReward;

/// <summary>Manages the shower of coins, of which there is only one at a time.</summary>
public static class EndGameRewardSequenceManager
{
    public static EndGameRewardSequence? Instance { get; private set; }

    public static bool IsRunning => Instance is { IsDeleted: false };

    /// <summary>Ends the current shower and starts a new one.</summary>
    public static void ResetSequence()
    {
        Instance?.EndSequence();
        StartSequence();
    }

    public static void ResetCoinsCollected() => Instance?.ResetCoinsCollected();

    public static void SetCoinsToMax() => Instance?.SetCoinsToMax();

    /// <summary>Starts a shower, unless one is running.</summary>
    public static void StartSequence()
    {
        if (!IsRunning)
            Instance = new EndGameRewardSequence();
    }
}
