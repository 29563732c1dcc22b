namespace GameEngine;

/// <summary>A clip with its part in what a state shows.</summary>
internal readonly record struct ClipShare(AnimationClip Clip, float Weight);
