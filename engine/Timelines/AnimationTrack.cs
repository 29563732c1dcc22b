using System;

namespace GameEngine;

/// <summary>Moves its target, an animator or the object that carries one, in place of the animator's own states.</summary>
public sealed class AnimationTrack : TimelineTrack
{
    public override Type? ClipType => typeof(AnimationClipAsset);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create(graph, new AnimationTrackMixer(Clips), inputCount);
}
