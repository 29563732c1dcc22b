using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The live components of one type, with constant-time adding and removal.</summary>
internal sealed class LiveSet<T> where T : Component
{
    private readonly List<T> _items = [];
    private readonly Dictionary<T, int> _places = [];

    /// <summary>The components in no fixed order; valid until the set changes.</summary>
    public ReadOnlySpan<T> All => CollectionsMarshal.AsSpan(_items);

    public void Add(T item)
    {
        _places[item] = _items.Count;
        _items.Add(item);
    }

    public void Remove(T item)
    {
        if (!_places.Remove(item, out var place))
            return;
        var last = _items[^1];
        _items.RemoveAt(_items.Count - 1);
        if (last == item)
            return;
        _items[place] = last;
        _places[last] = place;
    }
}
