using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.TimelineExtensions;

/// <summary>Extension methods that give a playing clip access to its whole timeline, and load the sounds of a timeline.</summary>
public static class TimelineBehaviourExtension
{
    public static TimelineDirector GetDirector(this Playable playable) => playable.Graph.GetDirector();

    /// <summary>Returns the root playable, which holds the time of the timeline and can pause or end it.</summary>
    public static Playable GetBasePlayable(this Playable playable) => playable.Graph.Root;

    /// <summary>Returns the time of the timeline, in seconds.</summary>
    public static double GetRootTime(this Playable playable) => playable.GetBasePlayable().Time;

    /// <summary>Loads the sounds of a timeline, which is then paused at its beginning.</summary>
    public static IEnumerator PreLoadFmodEvents(this TimelineDirector director, Scope scope)
    {
        // A timeline creates its behaviours when it starts to play.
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
