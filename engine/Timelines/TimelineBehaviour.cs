namespace GameEngine;

/// <summary>What a clip or a track's mixer does while a timeline plays. Override only what is needed.</summary>
public class TimelineBehaviour
{
    /// <summary>Once, while the graph is being built.</summary>
    public virtual void Created(Playable playable)
    {
    }

    /// <summary>Once, when the whole graph stands and before its first evaluation.</summary>
    public virtual void GraphStarted(Playable playable)
    {
    }

    /// <summary>The playhead entered the clip, or the director resumed inside it.</summary>
    public virtual void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
    }

    /// <summary>The playhead left the clip, or the director paused or stopped inside it.</summary>
    public virtual void OnBehaviourPause(Playable playable, FrameInfo info)
    {
    }

    /// <summary>In every evaluation in which the clip is current; for a mixer in every one.</summary>
    /// <param name="playable">The running form of this behaviour.</param>
    /// <param name="info">How far the timeline has moved.</param>
    /// <param name="playerData">The target of the track.</param>
    public virtual void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
    }

    /// <summary>Once, when the graph ends.</summary>
    public virtual void Removed(Playable playable)
    {
    }

    /// <summary>A copy with the same values in all fields, so that no graph changes the settings of an asset.</summary>
    internal TimelineBehaviour Copy() => (TimelineBehaviour)MemberwiseClone();
}
