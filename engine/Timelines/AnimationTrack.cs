namespace GameEngine;

/// <summary>Moves its target, an animator or the object that carries one, in place of the animator's own states.</summary>
public sealed class AnimationTrack : TimelineTrack
{
}
