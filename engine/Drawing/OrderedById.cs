using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A set of components, sorted by their creation.</summary>
internal sealed class OrderedById<T> where T : Component
{
    private readonly List<T> _items = [];

    public int Count => _items.Count;

    /// <summary>Changes whenever an item is added or removed.</summary>
    public int Version { get; private set; }

    public T this[int index] => _items[index];

    public void Add(T item)
    {
        Version++;
        var index = IndexFor(item);
        if (index == _items.Count || _items[index] != item)
            _items.Insert(index, item);
    }

    public void Remove(T item)
    {
        Version++;
        var index = IndexFor(item);
        if (index < _items.Count && _items[index] == item)
            _items.RemoveAt(index);
    }

    public T? Find(Predicate<T> match) => _items.Find(match);

    /// <summary>Finds the index of an item, or the one at which it belongs, by binary search.</summary>
    private int IndexFor(T item)
    {
        if (_items.Count == 0 || _items[^1].Id < item.Id)
            return _items.Count;
        var low = 0;
        var high = _items.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (_items[middle].Id < item.Id)
                low = middle + 1;
            else
                high = middle;
        }

        return low;
    }
}
