using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TimelineExtensions;

/// <summary>Leads from a clip that plays to the timeline as a whole.</summary>
public static class TimelineBehaviourExtension
{
    public static TimelineDirector GetDirector(this Playable playable) => playable.Graph.GetDirector();

    /// <summary>Carries the time of the timeline; tracks jump, pause and end it there.</summary>
    public static Playable GetBasePlayable(this Playable playable) => playable.Graph.Root;

    /// <summary>The time of the timeline in seconds.</summary>
    public static double GetRootTime(this Playable playable) => playable.GetBasePlayable().Time;

    /// <summary>Loads the sounds of a timeline, which then waits at its beginning.</summary>
    public static IEnumerator PreLoadFmodEvents(this TimelineDirector director, Scope scope)
    {
        // Only a timeline that plays has behaviours.
        director.Play();
        director.Pause();
        var loading = scope.SetDependant(new Barrier());
        var behaviours = director.Graph is { } graph ? TimelineEventListener.GraphBehaviourMap.GetValueOrDefault(graph) : null;
        foreach (var sound in (behaviours ?? []).OfType<FMODTimelineBehaviour>())
        {
            if (sound.EventKey is { } key)
                loading.Add(scope.SetDependant(sound.CreateFmodEvent(key)).Loading);
        }

        loading.DeleteIfEmpty();
        yield return loading;
    }
}
