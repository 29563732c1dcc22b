using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Follows links between items, such as the dependencies of bundles.</summary>
internal static class LinkSearch
{
    /// <summary>Returns the given items together with all those that they link to, directly or indirectly.</summary>
    public static HashSet<T> FindLinked<T>(IEnumerable<T> items, Func<T, IEnumerable<T>> linksOf)
    {
        var found = new HashSet<T>(items);
        var open = new Stack<T>(found);
        while (open.TryPop(out var next))
        {
            foreach (var link in linksOf(next))
            {
                if (found.Add(link))
                    open.Push(link);
            }
        }

        return found;
    }
}
