using GameEngine;

namespace Client.TimelineExtensions;

public static class GraphExtensions
{
    public static TimelineDirector GetDirector(this TimelineGraph graph) => graph.Director;
}
