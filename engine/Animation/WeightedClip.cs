namespace GameEngine;

/// <summary>A clip and its weight within a state.</summary>
internal readonly record struct WeightedClip(AnimationClip Clip, float Weight);
