using System;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A timeline track that plays animation clips on an object, and disables all animators below the object's root. Not used at present.</summary>
public sealed class TrackedAnimationTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TrackedAnimationClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        CreateTrackMixer<TrackedAnimationMixer, Animator, TrackedAnimationBehaviour, TrackedAnimationClip>(graph, owner, inputCount);
}
