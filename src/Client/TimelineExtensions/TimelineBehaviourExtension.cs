using GameEngine;

namespace Client.TimelineExtensions;

/// <summary>Leads from a clip that plays to the timeline as a whole.</summary>
public static class TimelineBehaviourExtension
{
    public static TimelineDirector GetDirector(this Playable playable) => playable.Graph.GetDirector();

    /// <summary>Carries the time of the timeline; tracks jump, pause and end it there.</summary>
    public static Playable GetBasePlayable(this Playable playable) => playable.Graph.Root;

    /// <summary>The time of the timeline in seconds.</summary>
    public static double GetRootTime(this Playable playable) => playable.GetBasePlayable().Time;
}
