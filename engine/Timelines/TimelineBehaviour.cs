namespace GameEngine;

/// <summary>The base class of the behaviours of clips and mixers, which are called while a timeline plays.</summary>
public class TimelineBehaviour
{
    /// <summary>Called once while the graph is being built.</summary>
    public virtual void Created(Playable playable)
    {
    }

    /// <summary>Called once after the whole graph was built, before its first evaluation.</summary>
    public virtual void GraphStarted(Playable playable)
    {
    }

    /// <summary>Called when the playback enters the clip, or when the director resumes or becomes active again inside it.</summary>
    public virtual void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
    }

    /// <summary>Called when the playback leaves the clip, or when the director pauses, stops or becomes inactive inside it.</summary>
    public virtual void OnBehaviourPause(Playable playable, FrameInfo info)
    {
    }

    /// <summary>Called in every evaluation during the clip, and in every evaluation for a mixer.</summary>
    /// <param name="playable">The playable that the behaviour belongs to.</param>
    /// <param name="info">The passed time and the clip's weight.</param>
    /// <param name="playerData">The target of the track.</param>
    public virtual void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
    }

    /// <summary>Called once when the graph ends.</summary>
    public virtual void Removed(Playable playable)
    {
    }

    /// <summary>Returns a shallow copy. Each graph has its own, so that it cannot change the settings of an asset.</summary>
    internal TimelineBehaviour Copy() => (TimelineBehaviour)MemberwiseClone();
}
