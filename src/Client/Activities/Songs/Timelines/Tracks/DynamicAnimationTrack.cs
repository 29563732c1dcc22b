using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Plays on a kid's avatar the animation clips that belong to the item of the current verse.</summary>
public sealed class DynamicAnimationTrack : TimelineTrack
{
    private DynamicAnimationMixer? _mixer;

    public override Type ClipType => typeof(DynamicAnimationClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        var playable = Playable.Create<DynamicAnimationMixer>(graph, inputCount);
        var mixer = (DynamicAnimationMixer)playable.Behaviour;
        mixer.Initialise([.. Clips]);
        _mixer = mixer;

        // The track outlives the run, and the next run may have started already.
        mixer.Ended += () =>
        {
            if (_mixer == mixer)
                _mixer = null;
        };
        return playable;
    }

    /// <summary>The clip that is playing, if any, with the seconds since its start.</summary>
    public (AnimationClip? Clip, float Time) GetCurrentlyPlayingAnimationClip() => _mixer?.GetCurrentlyPlayingAnimationClip() ?? default;

    /// <summary>Advances the clips. The song player calls it after the animators have run.</summary>
    public void UpdateTrack() => _mixer?.UpdateMixer();
}
