using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Questions about the walkable ground of all loaded scenes.</summary>
public static class Navigation
{
    private static readonly List<string> Areas = ["Area", "World", "World_Path"];

    /// <summary>The number of a kind of ground, whose bit a mask has, or -1 if no ground can have that name.</summary>
    public static int AreaIndex(string name) => Areas.IndexOf(name);

    /// <summary>Names the kinds of ground, at most 32, where the project has others than the usual three.</summary>
    public static void DefineAreas(IEnumerable<string> names)
    {
        Areas.Clear();
        Areas.AddRange(names);
        if (Areas.Count > 32)
            throw new ArgumentException("There can be 32 kinds of walkable ground at most.");
    }

    /// <summary>The nearest place to stand on; false if there is none within the range, which may be the largest float.</summary>
    public static bool NearestPoint(Vector3 point, float range, int mask, out Vector3 result) =>
        NavigationModule.Current.GroundAt(point, range, mask, out result) != null;

    /// <summary>Finds the way between two points, each at most a metre off the ground.</summary>
    /// <returns>Whether there is a way, be it one that ends early.</returns>
    public static bool FindPath(Vector3 from, Vector3 to, int mask, NavPath path) =>
        NavigationModule.Current.FindPath(from, to, mask, null, path);
}
