namespace GameEngine;

/// <summary>A clip with its weight in an animator state.</summary>
internal readonly record struct WeightedClip(AnimationClip Clip, float Weight);
