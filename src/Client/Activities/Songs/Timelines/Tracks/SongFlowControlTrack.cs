using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The track by which a song's timeline follows the loops and branches of its music.</summary>
public sealed class SongFlowControlTrack : TimelineTrack
{
    private SongFlowControlMixer? _mixer;

    public override Type ClipType => typeof(SongFlowControlClip);

    /// <summary>The start of the interaction condition clip in milliseconds; 0 while the timeline is not playing.</summary>
    public int InteractionConditionTime => _mixer?.InteractionConditionTime ?? 0;

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        var playable = Playable.Create<SongFlowControlMixer>(graph, inputCount);
        var mixer = (SongFlowControlMixer)playable.Behaviour;
        mixer.SetClips(Clips);
        _mixer = mixer;

        // The track outlives the run, and the next run may have started already.
        mixer.Ended += () =>
        {
            if (_mixer == mixer)
                _mixer = null;
        };
        return playable;
    }
}
