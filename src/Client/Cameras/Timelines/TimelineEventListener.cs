/*
 * Keeps the behaviours of each timeline graph together, so that PreLoadFmodEvents can find a
 * timeline's sounds. Clip assets call Add while they create their playables. The first Add for a
 * graph also starts a coroutine that checks each frame and drops the entry once the graph is
 * complete.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Flow;

namespace Client.TimelineExtensions;

/// <summary>A registry of the behaviours of all playing timelines.</summary>
public static class TimelineEventListener
{
    public static Dictionary<TimelineGraph, List<ImprovedTimelineBehaviour>> GraphBehaviourMap { get; } = [];

    public static void Add(TimelineGraph graph, ImprovedTimelineBehaviour behaviour)
    {
        if (graph.IsComplete())
            throw new InvalidOperationException("[TimelineEventListener] Tried adding graph which is already done");
        if (!GraphBehaviourMap.TryGetValue(graph, out var behaviours))
        {
            behaviours = [];
            GraphBehaviourMap[graph] = behaviours;
            // Started only with a new entry, so each entry has one watcher. The static map would
            // otherwise hold on to finished graphs.
            _ = new Coroutine(() => ForgetOnceComplete(graph));
        }

        behaviours.Add(behaviour);
    }

    /// <summary>Not used at present.</summary>
    public static List<ImprovedTimelineBehaviour> GetBehaviours(TimelineGraph graph) => GraphBehaviourMap[graph];

    private static IEnumerator ForgetOnceComplete(TimelineGraph graph)
    {
        while (!graph.IsComplete())
            yield return null;
        GraphBehaviourMap.Remove(graph);
    }
}
