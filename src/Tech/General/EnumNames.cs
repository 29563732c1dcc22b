/*
 * Answers lookups of enumeration members from dictionaries instead of repeated reflection. Of
 * returns the cached instance for a type, whose constructor sorts the members; TryParse then
 * searches by name, leaving only numbers and comma-separated lists to Enum.TryParse.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;

namespace Tech.General;

/// <summary>A cache of one enumeration's members, by name and in the order of their values.</summary>
internal sealed class EnumNames
{
    private static readonly ConcurrentDictionary<Type, EnumNames> All = [];

    private readonly Type _type;
    private readonly Dictionary<string, object> _byName = [];
    private readonly Lazy<Dictionary<string, object>> _byNameInAnyCase;

    private EnumNames(Type type)
    {
        _type = type;
        var names = Enum.GetNames(type);
        var values = new object[names.Length];
        Enum.GetValues(type).CopyTo(values, 0);
        // Both lists have the negative members last.
        var zero = Enum.ToObject(type, 0);
        var first = values.Length;
        while (first > 0 && ((Enum)values[first - 1]).CompareTo(zero) < 0)
            first--;
        _byName.EnsureCapacity(names.Length);
        // Starts at the first negative member and wraps round: for the listed values 0, 1, -1,
        // first is 2 and the indexes run 2, 0, 1, giving -1, 0, 1. Without negatives, the order
        // stays.
        for (var i = 0; i < names.Length; i++)
        {
            var index = (first + i) % names.Length;
            Values.Add(values[index]);
            _byName.Add(names[index], values[index]);
        }

        _byNameInAnyCase = new Lazy<Dictionary<string, object>>(NamesInAnyCase);
    }

    /// <summary>
    /// Shared by every caller through the cache, so it must not be modified. Names with equal
    /// values each have an entry.
    /// </summary>
    public List<object> Values { get; } = [];

    public static EnumNames Of(Type type) => All.GetOrAdd(type, static key => new EnumNames(key));

    public bool TryParse(string text, bool ignoreCase, out object? value)
    {
        text = text.Trim();
        if ((ignoreCase ? _byNameInAnyCase.Value : _byName).TryGetValue(text, out value))
            return true;
        // Any other unknown text fails without a second search, and value stays null from the
        // lookup.
        var isNumberOrList = text != "" && (char.IsDigit(text[0]) || text[0] is '-' or '+' || text.Contains(','));
        return isNumberOrList && Enum.TryParse(_type, text, ignoreCase, out value);
    }

    private Dictionary<string, object> NamesInAnyCase()
    {
        var names = new Dictionary<string, object>(_byName.Count, StringComparer.OrdinalIgnoreCase);
        // If names differ only in case, the one with the lowest value counts.
        foreach (var (name, value) in _byName)
            names.TryAdd(name, value);
        return names;
    }
}
