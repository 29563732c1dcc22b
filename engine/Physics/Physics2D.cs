using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Questions about the flat colliders of all loaded scenes.</summary>
public static class Physics2D
{
    /// <summary>All flat colliders under a point of the world, front-most first.</summary>
    /// <remarks>
    /// The highest sorting order among the drawers on or below the collider's object counts, or else that of the nearest above it;
    /// among equals the smallest z, since flat scenes look along +z.
    /// </remarks>
    public static List<Collider2D> HitsAt(Vector2 point, int mask = -1)
    {
        var found = new List<(int Order, float Depth, Collider2D Collider)>();
        foreach (var collider in PhysicsModule.Current.Colliders2D.All)
        {
            if ((mask >> collider.SceneObject.Layer & 1) != 0 && collider.IsUnder(point, out var depth))
                found.Add((SortingOrder(collider.SceneObject), depth, collider));
        }

        found.Sort(static (a, b) =>
        {
            if (a.Order != b.Order)
                return b.Order.CompareTo(a.Order);
            return a.Depth != b.Depth ? a.Depth.CompareTo(b.Depth) : b.Collider.Id.CompareTo(a.Collider.Id);
        });
        return found.ConvertAll(static hit => hit.Collider);
    }

    private static int SortingOrder(SceneObject thing)
    {
        int? highest = null;
        foreach (var drawer in thing.GetBelow<Drawer>())
            highest = Math.Max(highest ?? drawer.SortingOrder, drawer.SortingOrder);
        for (var above = thing.Transform.Parent; highest == null && above != null; above = above.Parent)
            highest = above.Get<Drawer>()?.SortingOrder;
        return highest ?? 0;
    }
}
