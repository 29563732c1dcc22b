namespace Client.Sequences.EndGameReward;

/// <summary>Sees to it that there is one shower of coins at most.</summary>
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

    public static void StartSequence()
    {
        if (!IsRunning)
            Instance = new EndGameRewardSequence();
    }
}
