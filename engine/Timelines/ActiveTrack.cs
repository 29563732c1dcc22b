namespace GameEngine;

/// <summary>A timeline track whose target is active during its clips and otherwise inactive. After the timeline, the target keeps its last state.</summary>
public sealed class ActiveTrack : TimelineTrack
{
    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create(graph, new ActiveTrackMixer(Clips), inputCount);
}
