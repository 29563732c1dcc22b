using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Extension methods for finding the director of a timeline graph.</summary>
public static class GraphExtensions
{
    public static TimelineDirector GetDirector(this TimelineGraph graph) => graph.Director;
}
