using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;

namespace Tech.General;

/// <summary>Extension methods for sequences, strings, numbers, dates, paths and enumerations.</summary>
public static partial class Extensions
{
    /// <summary>Joins the text forms of all elements. A null counts as an empty text. Not used at present.</summary>
    public static string JoinString<T>(this IEnumerable<T> objects, string delimiter = " ") =>
        string.Join(delimiter, objects);

    /// <summary>Not used at present.</summary>
    public static void ForEach<T>(this IEnumerable<T> ienum, Action<T> action)
    {
        foreach (var item in ienum)
            action(item);
    }

    /// <summary>Not used at present.</summary>
    public static void AddRange<T>(this ICollection<T> list, IEnumerable<T> itemToAdd)
    {
        foreach (var item in itemToAdd)
            list.Add(item);
    }

    /// <summary>Removes one occurrence of each item. Not used at present.</summary>
    public static void RemoveRange<T>(this ICollection<T> list, IEnumerable<T> itemToRemove)
    {
        foreach (var item in itemToRemove)
            list.Remove(item);
    }

    /// <summary>Removes the last element. Not used at present.</summary>
    public static void RemoveLast<T>(this IList<T> list)
    {
        if (list.Count == 0)
            throw new InvalidOperationException("list has no items to remove");
        list.RemoveAt(list.Count - 1);
    }

    /// <summary>Removes the last element that equals the item, if there is one. Not used at present.</summary>
    public static void RemoveLast<T>(this IList<T> list, T item)
    {
        for (var i = list.Count - 1; i >= 0; i--)
        {
            if (!EqualityComparer<T>.Default.Equals(list[i], item))
                continue;
            list.RemoveAt(i);
            return;
        }
    }

    /// <summary>Not used at present.</summary>
    public static void Deconstruct<TKey, TValue>(this KeyValuePair<TKey, TValue> tuple, out TKey key, out TValue value)
    {
        key = tuple.Key;
        value = tuple.Value;
    }

    /// <summary>Returns the first element with the greatest key, or the default value for an empty sequence.</summary>
    /// <remarks>The key must be a float: with any other type the compiler picks the method of the same name in LINQ.</remarks>
    public static T? MaxBy<T>(this IEnumerable<T> ienum, Func<T, float> compare)
    {
        T? best = default;
        var bestKey = float.MinValue;
        foreach (var item in ienum)
        {
            var key = compare(item);
            if (!(key > bestKey))
                continue;
            best = item;
            bestKey = key;
        }

        return best;
    }

    /// <summary>Returns the first element with the smallest key, or the default value for an empty sequence. Not used at present.</summary>
    /// <inheritdoc cref="MaxBy"/>
    public static T? MinBy<T>(this IEnumerable<T> ienum, Func<T, float> compare) => ienum.MaxBy(item => -compare(item));

    /// <summary>Picks a random element, with a probability proportional to its weight. Not used at present.</summary>
    public static T? RandomElementByWeight<T>(this IEnumerable<T> sequence, Func<T, float> weightSelector)
    {
        var threshold = sequence.Sum(weightSelector) * Rand.Fresh().NextSingle();
        var sum = 0f;
        var last = default(T);
        foreach (var item in sequence)
        {
            var weight = weightSelector(item);
            sum += weight;
            if (sum >= threshold)
                return item;
            if (weight > 0)
                last = item;
        }

        // Rounding can leave the sum just below the threshold.
        return last;
    }

    /// <summary>Whether a sequence is empty. Not used at present.</summary>
    public static bool NotAny<T>(this IEnumerable<T> ienum) => !ienum.Any();

    /// <summary>Whether no element meets a condition. Not used at present.</summary>
    public static bool NotAny<T>(this IEnumerable<T> ienum, Func<T, bool> predicate) => !ienum.Any(predicate);

    /// <summary>Builds a dictionary, keeping the first element for each duplicate key. Not used at present.</summary>
    public static Dictionary<TKey, TValue> ToDictionarySafe<T, TKey, TValue>(
        this IEnumerable<T> source, Func<T, TKey> keyGetter, Func<T, TValue> valueGetter) where TKey : notnull
    {
        var dictionary = new Dictionary<TKey, TValue>();
        foreach (var item in source)
        {
            var key = keyGetter(item);
            if (!dictionary.ContainsKey(key))
                dictionary.Add(key, valueGetter(item));
        }

        return dictionary;
    }

    /// <summary>Returns all combinations of a certain size, each in source order, grouped by their last element. Not used at present.</summary>
    public static List<List<T>> DifferentCombinations<T>(this IEnumerable<T> elements, int k)
    {
        if (k == 0)
            return [[]];
        var combinations = new List<List<T>>();
        foreach (var (position, last) in elements.Index())
        {
            foreach (var combination in elements.Take(position).DifferentCombinations(k - 1))
                combinations.Add([.. combination, last]);
        }

        return combinations;
    }

    /// <summary>Not used at present.</summary>
    public static IEnumerable<T> Concat<T>(this IEnumerable<T> ienum, T item) => ienum.Append(item);

    /// <summary>Returns all elements except those of one type. Not used at present.</summary>
    public static IEnumerable<object?> NotOfType<T>(this IEnumerable ienum)
    {
        foreach (var item in ienum)
        {
            if (item is not T)
                yield return item;
        }
    }
}
