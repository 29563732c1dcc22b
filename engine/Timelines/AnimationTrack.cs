using System;

namespace GameEngine;

/// <summary>A timeline track that plays animations on its target's animator, overriding the animator's states.</summary>
public sealed class AnimationTrack : TimelineTrack
{
    public override Type? ClipType => typeof(AnimationClipAsset);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create(graph, new AnimationTrackMixer(Clips), inputCount);
}
