using System;
using System.Linq;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>How many cards a game deals, and what it is worth. A game without a wrong pair makes the next one harder.</summary>
public sealed class MemoryMatchLevel(int availableCards)
{
    private static readonly LevelData[] Levels = [new(2, 2, 1), new(2, 3, 3), new(2, 4, 5), new(3, 4, 10)];

    /// <summary>The number of the level, from 1; shared by all games.</summary>
    public static int Difficulty { get; set => field = Math.Clamp(value, 1, Levels.Length); } = 1;

    public LevelData Data => GetLevelData(Difficulty, availableCards);

    /// <summary>The level of that difficulty, or the largest below it that the words can fill; one without cards if there is none.</summary>
    public static LevelData GetLevelData(int difficulty, int availableNumberOfCards) =>
        Levels.Take(difficulty).LastOrDefault(level => level.TotalCards <= availableNumberOfCards);

    public static void ResetDifficulty(Transient ended) => Reset();

    public static void MaximizeDificulty() => Difficulty = Levels.Length;

    /// <returns>The right answers and the questions that the game counts as.</returns>
    public Pair<int, int> GetResult(int incorrectCount)
    {
        var result = new Pair<int, int>(Data.CoinsReward - incorrectCount, Data.CoinsReward + 1);
        if (incorrectCount == 0)
            Difficulty++;
        return result;
    }

    static MemoryMatchLevel() => StaticState.Register(Reset);

    private static void Reset() => Difficulty = 1;

    public readonly record struct LevelData(int Columns, int Rows, int CoinsReward)
    {
        public int TotalCards => Columns * Rows;
    }
}
