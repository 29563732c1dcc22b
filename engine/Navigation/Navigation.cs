using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Queries on the navmeshes of all loaded scenes.</summary>
public static class Navigation
{
    /// <summary>The mask of all area types.</summary>
    public const int AllAreas = -1;

    /// <summary>The area types of the ground, in the order of their bits in a mask.</summary>
    /// <remarks>They are fixed, because programs may compute their masks only once, before any content is loaded.</remarks>
    private static readonly string[] Areas = ["Area", "World", "World_Path"];

    /// <summary>Returns an area type's index, which is its bit in a mask, or -1 if the name is unknown.</summary>
    public static int AreaIndex(string name) => Array.IndexOf(Areas, name);

    /// <summary>Finds the nearest point on a navmesh; false if there is none within the range, which may be float.MaxValue.</summary>
    public static bool NearestPoint(Vector3 point, float range, int mask, out Vector3 result) =>
        NavigationModule.Current.GroundAt(point, range, mask, out result) != null;

    /// <summary>Finds a path between two points, each within a metre of a navmesh.</summary>
    /// <returns>Whether a complete or partial path was found.</returns>
    public static bool FindPath(Vector3 from, Vector3 to, int mask, NavPath path) =>
        NavigationModule.Current.FindPath(from, to, mask, path);
}
