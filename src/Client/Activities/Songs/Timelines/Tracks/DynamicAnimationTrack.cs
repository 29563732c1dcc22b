using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Plays on a kid's avatar the animation clips that belong to the item of the current verse.</summary>
public sealed class DynamicAnimationTrack : TimelineTrack
{
    private Playable? _latestMixer;

    public override Type ClipType => typeof(DynamicAnimationClip);

    /// <summary>The mixer of the current run, also while the timeline is paused; null before the timeline plays and after it has stopped.</summary>
    private DynamicAnimationMixer? Mixer => _latestMixer is { IsValid: true } ? (DynamicAnimationMixer)_latestMixer.Behaviour : null;

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        _latestMixer = Playable.Create<DynamicAnimationMixer>(graph, inputCount);
        Mixer!.Initialise([.. Clips]);
        return _latestMixer;
    }

    /// <summary>The clip that is playing, if any, with the seconds since its start.</summary>
    public (AnimationClip? Clip, float Time) GetCurrentlyPlayingAnimationClip() => Mixer?.GetCurrentlyPlayingAnimationClip() ?? default;

    /// <summary>Advances the clips. The song player calls it after the animators have run.</summary>
    public void UpdateTrack() => Mixer?.UpdateMixer();
}
