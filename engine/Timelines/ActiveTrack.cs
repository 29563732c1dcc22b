namespace GameEngine;

/// <summary>Shows its target during the clips and hides it otherwise. After the timeline the target stays as it is.</summary>
public sealed class ActiveTrack : TimelineTrack
{
    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount) =>
        Playable.Create<ActiveTrackMixer>(graph, inputCount);
}
