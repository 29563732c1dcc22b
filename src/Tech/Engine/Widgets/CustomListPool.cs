/*
 * Lists wait empty on one stack per element type, from Release until the next Get.
 */
using System.Collections.Generic;
using Tech.General;

namespace EngineWidgets;

/// <summary>A pool of lists that avoids per-frame allocations.</summary>
public static class CustomListPool<T>
{
    private static readonly Stack<List<T>> Free = [];

    public static List<T> Get() => Free.TryPop(out var list) ? list : [];

    public static void Release(List<T> list)
    {
        if (Free.Contains(list))
        {
            Log.Error("Internal error. Trying to destroy object that is already released to pool.");
            return;
        }

        // Clearing keeps the capacity, so a reused list need not grow again.
        list.Clear();
        Free.Push(list);
    }
}
