using System;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Counts activities with and without effort, and decides when to show growth mindset praise. Not used at present.</summary>
public static class GMData
{
    private const int MaxProbabilityValue = 100;
    private const int MinimumTargetProbability = 90;
    private const int FalseEffortValue = 25;
    private const int TrueEffortValue = 30;

    private static ActivityEffortCounter? _activityEfforts;
    private static IInGameFlagStore? _loadedFrom;

    /// <summary>The effort counters, which are stored in the account.</summary>
    public static ActivityEffortCounter activityEfforts
    {
        get
        {
            // Another account may have signed in since the counters were loaded.
            if (_activityEfforts == null || _loadedFrom != Flags)
                Load();
            return _activityEfforts!;
        }
        set
        {
            _activityEfforts = value;
            _loadedFrom = Flags;
            value.OnDataChanged += Save;
        }
    }

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static void Load() => activityEfforts = new ActivityEffortCounter(
        Flags.GetValue(InGameFlags._trueEffortCount, 0), Flags.GetValue(InGameFlags._falseEffortCount, 0));

    public static void AddGMSequence(bool effort) => activityEfforts.AddEffort(effort);

    /// <summary>Returns whether praise is due, and resets the counters if it is.</summary>
    public static bool TryGiveEffort()
    {
        if (!ShouldGMOccur(CalculateGmOccurenceRate(activityEfforts), MaxProbabilityValue + 1, MinimumTargetProbability))
            return false;
        Clear();
        return true;
    }

    public static int CalculateGmOccurenceRate(ActivityEffortCounter counter) =>
        (counter.FalseCount * FalseEffortValue) + (counter.TrueCount * TrueEffortValue);

    public static bool ShouldGMOccur(int baseProbability, int maxProbability, int minimumTarget) =>
        Rand.NextInt(Math.Min(baseProbability, maxProbability - 1), maxProbability) >= minimumTarget;

    public static void Clear()
    {
        activityEfforts = new ActivityEffortCounter(0, 0);
        Save();
    }

    public static void Save()
    {
        Flags.Set(InGameFlags._trueEffortCount, activityEfforts.TrueCount);
        Flags.Set(InGameFlags._falseEffortCount, activityEfforts.FalseCount);
    }

    /// <summary>Activities with and without effort since the last praise.</summary>
    public sealed class ActivityEffortCounter(int trueCount, int falseCount)
    {
        public event Action? OnDataChanged;

        public int FalseCount { get; set; } = falseCount;

        public int TrueCount { get; set; } = trueCount;

        public int Total => FalseCount + TrueCount;

        public void AddEffort(bool effort)
        {
            if (effort)
                TrueCount++;
            else
                FalseCount++;
            OnDataChanged?.Invoke();
        }
    }
}
