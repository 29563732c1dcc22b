using System;
using System.Collections.Generic;
using System.Linq;

namespace Tech.General;

/// <summary>Repeats, splits, combines and deranges lists.</summary>
public static class ListUtility
{
    /// <summary>Repeats the list's elements in order until it reaches a length, which defaults to twice its current one.</summary>
    public static void Duplicate<T>(List<T>? list, int? listLengthCap = null)
    {
        if (list == null || list.Count == 0)
            throw new InvalidOperationException("This list is empty!");
        var length = listLengthCap ?? list.Count * 2;
        for (var i = 0; list.Count < length; i++)
            list.Add(list[i]);
    }

    /// <summary>Returns every combination of one element from each list. The last list varies fastest. Not used at present.</summary>
    public static List<List<T>> GetCombinations<T>(List<List<T>> allItems)
    {
        if (allItems.Count == 0)
            throw new ArgumentException("There are no lists to combine", nameof(allItems));
        List<List<T>> combinations = [[]];
        foreach (var items in allItems)
            combinations = combinations.SelectMany(_ => items, static (start, item) => start.Append(item).ToList()).ToList();
        return combinations;
    }

    /// <summary>Splits a sequence into chunks of a fixed size; the last may be shorter. Not used at present.</summary>
    public static IEnumerable<List<T>> Split<T>(IEnumerable<T> input, int size) => input.Chunk(size).Select(Enumerable.ToList);

    /// <summary>Returns a random permutation in which no element keeps its index, unless there is only one. Not used at present.</summary>
    public static List<int> GenerateDerangementIndices<T>(List<T> data)
    {
        var indices = Enumerable.Range(0, data.Count).ToList();
        for (var i = 0; i < indices.Count - 1; i++)
        {
            // Never swapping an index with itself makes the permutation a single cycle.
            var other = Rand.NextInt(i + 1, indices.Count);
            (indices[i], indices[other]) = (indices[other], indices[i]);
        }

        return indices;
    }

    /// <summary>Not used at present.</summary>
    public static List<T> GetRandomDurangement<T>(List<T> data) =>
        GenerateDerangementIndices(data).ConvertAll(index => data[index]);

    /// <summary>Not used at present.</summary>
    public static void DerangeList<T>(List<T> data)
    {
        var deranged = GetRandomDurangement(data);
        data.Clear();
        data.AddRange(deranged);
    }
}
