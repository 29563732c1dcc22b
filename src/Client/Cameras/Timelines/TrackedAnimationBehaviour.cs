using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>The behaviour of a <see cref="TrackedAnimationClip"/>. Not used at present.</summary>
public sealed class TrackedAnimationBehaviour : ImprovedTimelineBehaviour
{
    public AnimationClip? AnimationClip;
}
