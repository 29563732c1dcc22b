using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The components of one kind that act at the moment. Joining and leaving take the same time however many there are.</summary>
internal sealed class LiveSet<T> where T : Component
{
    private readonly List<T> _items = [];
    private readonly Dictionary<T, int> _places = [];

    /// <summary>In no lasting order; valid until somebody joins or leaves.</summary>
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
