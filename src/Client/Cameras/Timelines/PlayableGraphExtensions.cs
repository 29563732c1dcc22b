using GameEngine;

namespace Client.TimelineExtensions;

public static class PlayableGraphExtensions
{
    public static bool IsComplete(this TimelineGraph graph) => !graph.IsValid || graph.IsDone;
}
