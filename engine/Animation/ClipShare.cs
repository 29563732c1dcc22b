namespace GameEngine;

/// <summary>A clip and its weight within a state.</summary>
internal readonly record struct ClipShare(AnimationClip Clip, float Weight);
