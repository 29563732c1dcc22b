namespace GameEngine;

/// <summary>A timeline while it is played: lives from the director's <c>Play</c> to its end.</summary>
public sealed class TimelineGraph
{
    internal TimelineGraph(TimelineDirector director)
    {
        Director = director;
        Root = Playable.Create<TimelineBehaviour>(this);
    }

    public bool IsValid { get; internal set; } = true;

    public bool IsDone => Root.IsDone;

    public TimelineDirector Director { get; }

    /// <summary>Carries the time of the timeline, which is the director's.</summary>
    public Playable Root { get; }
}
