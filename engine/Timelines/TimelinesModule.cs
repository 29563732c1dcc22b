using System.Collections.Generic;

namespace GameEngine;

/// <summary>Evaluates all playing timelines once a frame.</summary>
internal sealed class TimelinesModule : FrameModule
{
    private static TimelinesModule? _current;

    private readonly List<TimelineDirector> _directors = [];

    public static TimelinesModule Current => _current!;

    public override void Start(EngineHost host) => _current = this;

    public override void Stop() => _current = null;

    public void Add(TimelineDirector director) => _directors.Add(director);

    public void Remove(TimelineDirector director) => _directors.Remove(director);

    public override void RunTimelines()
    {
        for (var i = 0; i < _directors.Count; i++)
            _directors[i].Advance(Clock.Delta);
    }
}
