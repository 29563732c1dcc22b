using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Hit tests against the 2D colliders of all loaded scenes.</summary>
public static class Physics2D
{
    /// <summary>Returns the front-most 2D collider under a world point, or null.</summary>
    /// <remarks>
    /// Colliders are ordered by the highest sorting order of the renderers on or below their object, or else of the nearest renderer
    /// above it. With equal orders, the smallest z is in front, because 2D cameras look along +z. With equal z too, the
    /// collider that was created last is in front.
    /// </remarks>
    public static Collider2D? FrontAt(Vector2 point, int mask = -1)
    {
        // The line through the point runs in the direction in which 2D cameras look, and has no beginning.
        var line = new Ray(new Vector3(point, 0), Vector3.UnitZ);
        return FrontOn(line, float.NegativeInfinity, mask);
    }

    /// <summary>Returns the front-most 2D collider that a ray hits, or null.</summary>
    internal static Collider2D? RayCast(in Ray ray, int mask) => FrontOn(ray, 0, mask);

    private static Collider2D? FrontOn(in Ray line, float minDistance, int mask)
    {
        Hit? front = null;
        foreach (var collider in PhysicsModule.Current.Colliders2D.All)
        {
            if (!collider.SceneObject.IsInLayers(mask) || !collider.IntersectsLine(line, out var distance) || distance < minDistance)
                continue;
            var hit = new Hit(SortingOrder(collider.SceneObject), distance, collider);
            if (front == null || hit.CompareTo(front.Value) < 0)
                front = hit;
        }

        return front?.Collider;
    }

    private static int SortingOrder(SceneObject sceneObject) =>
        HighestSortingOrderBelow(sceneObject) ?? sceneObject.Transform.Parent?.GetAbove<Renderer>()?.SortingOrder ?? 0;

    private static int? HighestSortingOrderBelow(SceneObject sceneObject)
    {
        if (!sceneObject.Active)
            return null;
        var highest = sceneObject.Get<Renderer>()?.SortingOrder;
        for (var i = 0; i < sceneObject.Transform.ChildCount; i++)
        {
            if (HighestSortingOrderBelow(sceneObject.Transform.Child(i).SceneObject) is { } order)
                highest = Math.Max(highest ?? order, order);
        }

        return highest;
    }

    private readonly record struct Hit(int Order, float Depth, Collider2D Collider)
    {
        /// <summary>Orders hits from front to back.</summary>
        public int CompareTo(in Hit other)
        {
            if (Order != other.Order)
                return other.Order.CompareTo(Order);
            return Depth != other.Depth ? Depth.CompareTo(other.Depth) : other.Collider.Id.CompareTo(Collider.Id);
        }
    }
}
