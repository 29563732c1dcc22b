using System;

namespace Client.GrowthMindset;

/// <summary>What a tracker thought of the child's effort at one moment, and how sure it was, from 0 to 1.</summary>
public readonly record struct EffortInterval(bool DemonstratedEffort, float Confidence, DateTime IntervalTime)
{
    /// <summary>Below zero where no effort was seen.</summary>
    public float SignedConfidence => DemonstratedEffort ? Confidence : -Confidence;
}
