/*
 * Hands the track's ImprovedPlayable assets their TimelineClip before a mixer is made. The assets
 * later copy that clip into the behaviours they create, so both CreateTrackMixer methods call
 * AssignClips first. The generic one also looks up the track's target among the director's outputs
 * and passes it to the new mixer.
 */
using System.Linq;
using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>A base class for timeline tracks, which gives each asset access to its clip.</summary>
public abstract class ImprovedTimelineTrack : TimelineTrack
{
    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        AssignClips();
        return base.CreateTrackMixer(graph, owner, inputCount);
    }

    /// <summary>Creates a mixer that knows the track's target and clips. Not used at present.</summary>
    protected Playable CreateTrackMixer<tMixerBehaviour, tBinding, tBehaviour, tPlayable>(TimelineGraph graph, SceneObject owner, int inputCount)
        where tMixerBehaviour : ImprovedTimelineMixer<tBinding, tBehaviour, tPlayable>, new()
        where tBinding : Component
        where tBehaviour : ImprovedTimelineBehaviour
        where tPlayable : ImprovedPlayable
    {
        AssignClips();
        var playable = Playable.Create<tMixerBehaviour>(graph, inputCount);
        var mixer = (tMixerBehaviour)playable.Behaviour;
        var target = graph.Director.Outputs.FirstOrDefault(output => output.Track == this)?.Target;
        mixer.InitializeBinding(TimelineOutput.ComponentOf<tBinding>(target));
        // An asset of another type becomes null instead of being dropped, so the list keeps one
        // entry per clip, in the order of Clips.
        mixer.InternalInitialize([.. Clips.Select(static clip => clip.Asset as tPlayable)]);
        return playable;
    }

    private void AssignClips()
    {
        foreach (var clip in Clips)
        {
            if (clip.Asset is ImprovedPlayable asset)
                asset.Clip = clip;
        }
    }
}
