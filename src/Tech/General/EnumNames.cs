using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;

namespace Tech.General;

/// <summary>The members of one enumeration by name and in the order of their values, gathered at first use.</summary>
internal sealed class EnumNames
{
    private static readonly ConcurrentDictionary<Type, EnumNames> All = [];

    private readonly Type _type;
    private readonly Dictionary<string, object> _byName = [];
    private readonly Lazy<Dictionary<string, object>> _byNameInAnyCase;

    private EnumNames(Type type)
    {
        _type = type;
        // Enum.GetValues puts negative members last.
        var members = Enum.GetNames(type).Zip(Enum.GetValues(type).Cast<object>()).OrderBy(static member => member.Second);
        foreach (var (name, value) in members)
        {
            Values.Add(value);
            _byName.Add(name, value);
        }

        _byNameInAnyCase = new Lazy<Dictionary<string, object>>(NamesInAnyCase);
    }

    public List<object> Values { get; } = [];

    public static EnumNames Of(Type type) => All.GetOrAdd(type, static key => new EnumNames(key));

    public bool TryParse(string text, bool ignoreCase, out object? value)
    {
        text = text.Trim();
        if ((ignoreCase ? _byNameInAnyCase.Value : _byName).TryGetValue(text, out value))
            return true;
        var isNumberOrList = text != "" && (char.IsDigit(text[0]) || text[0] is '-' or '+' || text.Contains(','));
        return isNumberOrList && Enum.TryParse(_type, text, ignoreCase, out value);
    }

    private Dictionary<string, object> NamesInAnyCase()
    {
        var names = new Dictionary<string, object>(_byName.Count, StringComparer.OrdinalIgnoreCase);
        // Of names that differ in case only, the first in value order counts.
        foreach (var (name, value) in _byName)
            names.TryAdd(name, value);
        return names;
    }
}
