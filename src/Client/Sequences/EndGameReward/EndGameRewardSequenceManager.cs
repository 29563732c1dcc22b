using Tech.General;

namespace Client.Sequences.EndGameReward;

/// <summary>Sees to it that there is one shower of coins at most.</summary>
public static class EndGameRewardSequenceManager
{
    public static EndGameRewardSequence? Instance { get; private set; }

    public static bool IsRunning => Instance is { IsDeleted: false };

    public static void StartSequence()
    {
        if (!IsRunning)
            Instance = new EndGameRewardSequence();
    }

    static EndGameRewardSequenceManager() => StaticState.Register(static () => Instance = null);
}
