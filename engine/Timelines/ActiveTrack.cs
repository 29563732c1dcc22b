namespace GameEngine;

/// <summary>A timeline track that activates its target during its clips and deactivates it otherwise. The final state persists.</summary>
public sealed class ActiveTrack : TimelineTrack
{
    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create<ActiveTrackMixer>(graph, inputCount);
}
