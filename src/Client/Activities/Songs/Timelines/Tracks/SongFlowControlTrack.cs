using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The track by which a song's timeline follows the loops and branches of its music.</summary>
public sealed class SongFlowControlTrack : TimelineTrack
{
    private Playable? _latestMixer;

    public override Type ClipType => typeof(SongFlowControlClip);

    /// <summary>The start of the interaction condition clip in milliseconds; 0 while the timeline is not playing. Not used at present.</summary>
    public int InteractionConditionTime => _latestMixer is { IsValid: true, Behaviour: SongFlowControlMixer mixer } ? mixer.InteractionConditionTime : 0;

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        _latestMixer = Playable.Create<SongFlowControlMixer>(graph, inputCount);
        ((SongFlowControlMixer)_latestMixer.Behaviour).SetClips(Clips);
        return _latestMixer;
    }
}
