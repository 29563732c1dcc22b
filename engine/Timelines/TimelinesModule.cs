/*
 * Keeps the list of active directors, which add and remove themselves as they are activated and
 * deactivated, and advances each by the frame's time. `Start` must run before a director is
 * activated, because directors reach the module through `Current`.
 */
using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Advances all playing timelines once per frame.</summary>
internal sealed class TimelinesModule : FrameModule
{
    private readonly List<TimelineDirector> _directors = [];
    private readonly List<TimelineDirector> _snapshot = [];

    public static TimelinesModule Current { get; private set; } = null!;

    public override void Start(EngineHost host)
    {
        Current = this;
        ContentPack.Register<Timeline>(TimelineReader.Read, static path => new Timeline(PackPath.NameOf(path), []));
    }

    public void Add(TimelineDirector director) => _directors.Add(director);

    public void Remove(TimelineDirector director) => _directors.Remove(director);

    public override void RunTimelines()
    {
        // Iterate over a snapshot, because callbacks can create and destroy directors.
        _snapshot.AddRange(_directors);
        foreach (var director in _snapshot)
        {
            // An earlier director's callback may have deactivated this one, which is then still in
            // the snapshot.
            if (!director.IsLive)
                continue;
            try
            {
                director.Advance(Clock.Delta);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, director);
            }
        }

        // Otherwise the next frame would append the directors again and advance them twice.
        _snapshot.Clear();
    }
}
