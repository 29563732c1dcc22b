namespace GameEngine;

/// <summary>The state of a <see cref="TimelineTrack"/> while its timeline is playing.</summary>
internal sealed class TrackRun
{
    private readonly TimelineOutput _output;

    public TrackRun(TimelineGraph graph, TimelineOutput output)
    {
        _output = output;
        var track = output.Track;
        var owner = graph.Director.SceneObject;
        // Create the mixer first, because some tracks prepare the assets of their clips while they create it.
        Mixer = track.CreateTrackMixer(graph, owner, track.Clips.Count);
        Clips = new ClipRun[track.Clips.Count];
        for (var i = 0; i < Clips.Length; i++)
        {
            var clip = track.Clips[i];
            var playable = clip.Asset?.CreatePlayable(graph, owner) ?? Playable.Create<TimelineBehaviour>(graph);
            Clips[i] = new ClipRun(clip, playable);
            Mixer.SetInput(i, playable);
        }
    }

    public Playable Mixer { get; }

    public ClipRun[] Clips { get; }

    public TimelineTrack Track => _output.Track;

    public EngineObject? Target => _output.Target.Exists() ? _output.Target : null;

    /// <summary>Sets the weight of each clip on the mixer.</summary>
    public void UpdateWeights(double time)
    {
        for (var i = 0; i < Clips.Length; i++)
        {
            var weight = Clips[i].IsPlaying
                ? Clips[i].Clip.WeightAt(time, i > 0 ? Clips[i - 1].Clip : null, i + 1 < Clips.Length ? Clips[i + 1].Clip : null)
                : 0;
            Mixer.SetInputWeight(i, weight);
        }
    }
}
