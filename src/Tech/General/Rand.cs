using System;
using System.Collections.Generic;
using System.Linq;

namespace Tech.General;

/// <summary>The program's shared random number generator; for the main thread only.</summary>
public static class Rand
{
    private static Random _rand = new();

    /// <summary>Seeds the generator, making all later results repeatable.</summary>
    public static void Seed(int seed) => _rand = new Random(seed);

    /// <summary>Creates a separate generator, seeded from the shared one.</summary>
    public static Random Fresh() => new(_rand.Next());

    public static int NextInt() => _rand.Next();

    public static int NextInt(int maxExclusive) => _rand.Next(maxExclusive);

    public static int NextInt(int minInclusive, int maxExclusive) => minInclusive + NextInt(maxExclusive - minInclusive);

    /// <summary>Returns a number from 0 (inclusive) to 1 (exclusive).</summary>
    public static float NextFloat() => _rand.NextSingle();

    public static float NextFloat(float maxExclusive) => NextFloat() * maxExclusive;

    public static float NextFloat(float minInclusive, float maxExclusive) =>
        NextFloat(maxExclusive - minInclusive) + minInclusive;

    /// <param name="chance">The probability of true, from 0 to 1.</param>
    public static bool NextBool(float chance) => NextFloat() < chance;

    public static T RandomItem<T>(List<T> items) => items[NextInt(items.Count)];

    /// <summary>Picks one of the items. Each excluded item removes only one equal item.</summary>
    public static T RandomItem<T>(IEnumerable<T> items, List<T>? exclude = null)
    {
        var allowedItems = Without(items, exclude ?? []);
        Assert.True(allowedItems.Count > 0, "No items in allowedItems collection");
        return RandomItem(allowedItems);
    }

    public static T RandomItem<T>(IEnumerable<T> items, params T[] exclude) => RandomItem(Without(items, exclude));

    /// <summary>Picks a number of items, or all of them in random order if there are too few.</summary>
    public static List<T> RandomItem<T>(IEnumerable<T> items, int itemCount)
    {
        var rest = items.ToList();
        var picked = new List<T>();
        while (picked.Count < itemCount && rest.Count > 0)
            picked.Add(PopRandom(rest));
        return picked;
    }

    /// <summary>Picks a number of distinct items that are not excluded.</summary>
    public static List<T> RandomItem<T>(IEnumerable<T> items, int itemCount, List<T> exclude) =>
        RandomItem(items.Except(exclude), itemCount);

    public static T PopRandom<T>(List<T> items)
    {
        var item = RandomItem(items);
        items.Remove(item);
        return item;
    }

    public static void RandomizeOrder<T>(List<T> list)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            var other = NextInt(i + 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }

    public static List<T> ToRandomizedOrder<T>(List<T> list)
    {
        var shuffled = new List<T>(list);
        RandomizeOrder(shuffled);
        return shuffled;
    }

    public static T RandomEnumVal<T>(List<T>? exclude = null) where T : struct, Enum =>
        RandomItem(EnumUtil.GetEnumVals<T>(), exclude);

    private static List<T> Without<T>(IEnumerable<T> items, IEnumerable<T> exclude)
    {
        var rest = items.ToList();
        foreach (var item in exclude)
            rest.Remove(item);
        return rest;
    }
}
