using GameEngine;

namespace Client.TimelineExtensions;

public sealed class TrackedAnimationBehaviour : ImprovedTimelineBehaviour
{
    public AnimationClip? AnimationClip;
}
