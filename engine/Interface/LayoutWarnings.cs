/*
 * Logs layout problems with the object's path, and remembers component ids so that a repeated
 * problem does not flood the log.
 */
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Logs warnings about invalid layouts, at most one for each component.</summary>
internal static class LayoutWarnings
{
    private static readonly HashSet<int> Reported = [];

    public static void ReportInvalidRect(Component component) =>
        Report(component, "was given a size or position that is not finite, and keeps its last valid one");

    public static void Report(Component component, string problem)
    {
        // Add returns false for a known id, so even a different problem on that component stays
        // unlogged until Clear.
        if (Reported.Add(component.Id))
            EngineLog.Warning($"{PathOf(component.Transform)} {problem}.");
    }

    public static void Clear() => Reported.Clear();

    private static string PathOf(Transform transform) =>
        transform.Parent == null ? transform.Name : PathOf(transform.Parent) + "/" + transform.Name;
}
