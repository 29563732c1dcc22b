using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A set of components that is sorted by order of creation.</summary>
internal sealed class OrderedById<T> where T : Component
{
    private readonly List<T> _items = [];

    public int Count => _items.Count;

    /// <summary>Changes whenever an item is added or removed.</summary>
    public int Version { get; private set; }

    public T this[int place] => _items[place];

    public void Add(T item)
    {
        Version++;
        var place = PlaceOf(item);
        if (place == _items.Count || _items[place] != item)
            _items.Insert(place, item);
    }

    public void Remove(T item)
    {
        Version++;
        var place = PlaceOf(item);
        if (place < _items.Count && _items[place] == item)
            _items.RemoveAt(place);
    }

    public T? Find(Predicate<T> match) => _items.Find(match);

    private int PlaceOf(T item)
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
