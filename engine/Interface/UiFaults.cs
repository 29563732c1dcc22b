/*
 * Logs a warning with the object's path in the scene, such as Root/Panel/Button, and remembers its
 * id in one static set shared by all callers.
 */
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Reports faults of layouts and elements, each object once.</summary>
internal static class UiFaults
{
    private static readonly HashSet<int> Reported = [];

    public static void ReportUnsound(Component at) =>
        Report(at, "got a size or position that is no number and keeps the last sound one");

    public static void Report(Component at, string fault)
    {
        // Add is false for a known id, so a second, different fault of the same object stays
        // silent until Clear.
        if (Reported.Add(at.Id))
            EngineLog.Warning($"{PathOf(at.Transform)} {fault}.");
    }

    public static void Clear() => Reported.Clear();

    private static string PathOf(Transform place) =>
        place.Parent == null ? place.Name : PathOf(place.Parent) + "/" + place.Name;
}
