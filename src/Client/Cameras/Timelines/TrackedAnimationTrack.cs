using System;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Moves an animator's object with clips whose times others can read.</summary>
public sealed class TrackedAnimationTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TrackedAnimationClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        CreateTrackMixer<TrackedAnimationMixer, Animator, TrackedAnimationBehaviour, TrackedAnimationClip>(graph, owner, inputCount);
}
