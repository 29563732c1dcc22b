using Client.TimelineExtensions;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.Common;

/// <summary>One playing of a timeline. It ends with the timeline, and pauses when its owner is suspended.</summary>
public sealed class TimelineShow : Service
{
    private readonly TimelineDirector _director;

    /// <summary>Whether the timeline was playing when this was suspended.</summary>
    private bool _wasPlaying;

    public TimelineShow(Transient owner, TimelineDirector director)
    {
        _director = director;
        DependsOn(owner);
        Deleted += _ => director.Stop();
        director.Play();
    }

    public override void Suspend()
    {
        if (!Running)
            return;
        base.Suspend();
        _wasPlaying = _director.State == DirectorState.Playing;
        if (_wasPlaying)
            _director.Pause();
    }

    public override void Resume()
    {
        base.Resume();
        if (_wasPlaying)
            _director.Resume();
        _wasPlaying = false;
    }

    protected override void Step()
    {
        if (_director.Graph == null || _director.Graph.IsComplete())
            Delete();
    }
}
