using System;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A timeline track that animates an object and lets other code read the time of each clip. Not used at present.</summary>
public sealed class TrackedAnimationTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TrackedAnimationClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        CreateTrackMixer<TrackedAnimationMixer, Animator, TrackedAnimationBehaviour, TrackedAnimationClip>(graph, owner, inputCount);
}
