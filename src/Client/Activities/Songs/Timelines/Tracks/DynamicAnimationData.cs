using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The settings of a <see cref="DynamicAnimationClip"/>.</summary>
public sealed class DynamicAnimationData : TimelineBehaviour
{
    /// <summary>Not used at present.</summary>
    public bool HasStartedPlayingClip { get; set; }

    /// <summary>Not used at present.</summary>
    public bool IsPlayingBehaviour { get; private set; }

    /// <summary>The item tag whose animation clip is played.</summary>
    public string Tag { get; set; } = "";

    public override void OnBehaviourPlay(Playable playable, FrameInfo info) => IsPlayingBehaviour = true;

    public override void OnBehaviourPause(Playable playable, FrameInfo info)
    {
        IsPlayingBehaviour = false;
        HasStartedPlayingClip = false;
    }
}
