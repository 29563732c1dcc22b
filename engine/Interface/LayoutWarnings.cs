using System.Collections.Generic;

namespace GameEngine;

/// <summary>Logs warnings about invalid layouts, at most one for each component.</summary>
internal static class LayoutWarnings
{
    private static readonly HashSet<int> Reported = [];

    public static void ReportInvalidRect(Component at) =>
        Report(at, "was given a size or position that is not finite, and keeps its last valid one");

    public static void Report(Component at, string fault)
    {
        if (Reported.Add(at.Id))
            EngineLog.Warning($"{PathOf(at.Transform)} {fault}.");
    }

    public static void Clear() => Reported.Clear();

    private static string PathOf(Transform transform) =>
        transform.Parent == null ? transform.Name : PathOf(transform.Parent) + "/" + transform.Name;
}
