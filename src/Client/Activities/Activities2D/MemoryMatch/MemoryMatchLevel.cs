using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The level of a memory game, which determines its cards and its coins. A game without a wrong pair makes the next one harder.</summary>
/// <param name="availableCards">The number of cards that the game's words can fill.</param>
public sealed class MemoryMatchLevel(int availableCards) : ActivityBeat
{
    private const int FirstDifficulty = 1;

    private static readonly List<LevelData> Levels = MakeLevelDataList();

    /// <summary>The number of the level, from 1; shared by all games. Zero has no level, and so no cards.</summary>
    public static int Difficulty { get; set => field = Math.Clamp(value, 0, Levels.Count); } = FirstDifficulty;

    public LevelData Data => GetLevelData(Difficulty, availableCards);

    public static List<LevelData> MakeLevelDataList() => [new(2, 2, 1), new(2, 3, 3), new(2, 4, 5), new(3, 4, 10)];

    /// <summary>The level of a difficulty, or the largest smaller one if there are too few cards. An unknown difficulty has a level without cards.</summary>
    public static LevelData GetLevelData(int difficulty, int availableNumberOfCards)
    {
        if (difficulty < FirstDifficulty || difficulty > Levels.Count)
            return default;
        var level = Levels[difficulty - 1];
        return availableNumberOfCards >= level.TotalCards ? level : Levels.Last(smaller => smaller.TotalCards <= availableNumberOfCards);
    }

    public static void ResetDifficulty(Transient ended) => Difficulty = FirstDifficulty;

    public static void MaximizeDificulty() => Difficulty = Levels.Count;

    /// <summary>Calculates the result of a game, and makes the next one harder if no wrong pair was turned.</summary>
    /// <returns>The numbers of right answers and of questions, which determine the coins.</returns>
    public Pair<int, int> GetResult(int incorrectCount)
    {
        var reward = Data.CoinsReward;
        if (incorrectCount == 0)
            Difficulty++;

        // One question more than there are coins, because a result without a mistake could also win a mystery box.
        return new Pair<int, int>(reward - incorrectCount, reward + 1);
    }

    public readonly record struct LevelData(int Columns, int Rows, int CoinsReward)
    {
        public int TotalCards => Columns * Rows;
    }
}
