using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Extension methods for the state of a timeline graph.</summary>
public static class PlayableGraphExtensions
{
    public static bool IsComplete(this TimelineGraph graph) => !graph.IsValid || graph.IsDone;
}
