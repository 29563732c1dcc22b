using System;

namespace Client.GrowthMindset;

/// <summary>A tracker's judgement of the child's effort at one moment, with its confidence from 0 to 1. Not used at present.</summary>
public readonly record struct EffortInterval(bool DemonstratedEffort, float Confidence, DateTime IntervalTime)
{
    /// <summary>The confidence, negated if the child showed no effort.</summary>
    public float SignedConfidence => DemonstratedEffort ? Confidence : -Confidence;
}
