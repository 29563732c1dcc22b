using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The active components of one type. Adding and removing takes constant time.</summary>
internal sealed class LiveSet<T> where T : Component
{
    private readonly List<T> _items = [];
    private readonly Dictionary<T, int> _indices = [];

    /// <summary>The components in no fixed order; valid until the set changes.</summary>
    public ReadOnlySpan<T> All => CollectionsMarshal.AsSpan(_items);

    public void Add(T item)
    {
        _indices[item] = _items.Count;
        _items.Add(item);
    }

    public void Remove(T item)
    {
        if (!_indices.Remove(item, out var index))
            return;
        var last = _items[^1];
        _items.RemoveAt(_items.Count - 1);
        if (last == item)
            return;
        _items[index] = last;
        _indices[last] = index;
    }
}
