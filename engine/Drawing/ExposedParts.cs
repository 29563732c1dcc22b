using System.Collections.Generic;

namespace GameEngine;

/// <summary>Finds the rectangles of a large background that the elements in front of it leave visible.</summary>
internal sealed class ExposedParts
{
    /// <summary>The number of hidden pixels that is worth an additional draw call.</summary>
    private const int MinPixelsPerCall = 16_000;

    private readonly List<PixelArea> _parts = [];
    private readonly List<PixelArea> _remaining = [];

    /// <summary>Returns the visible parts of an opaque item within an area of the target. The result is valid until the next call.</summary>
    public List<PixelArea> Of(DrawList list, int index, PixelArea area)
    {
        _parts.Clear();
        _parts.Add(area);
        ref readonly var item = ref list.Sorted(index);
        for (var i = 0; i < list.HiddenAreas.Count; i++)
        {
            var hidden = list.HiddenAreas[i];
            var isInFront = hidden.Order == item.Order
                ? i >= item.FirstAreaInFront
                : hidden.Order.SortingOrder > item.Order.SortingOrder;
            if (isInFront)
                Remove(hidden.Area);
        }

        for (var i = index + 1; i < list.Count; i++)
            Remove(list.Sorted(i).OpaqueArea.WithoutEdgesIn(area));
        return _parts;
    }

    private void Remove(PixelArea hidden)
    {
        _remaining.Clear();
        foreach (var part in _parts)
        {
            if (!TryAddSurroundings(hidden.Intersection(part), part))
                _remaining.Add(part);
        }

        _parts.Clear();
        _parts.AddRange(_remaining);
    }

    /// <summary>Adds the parts around a covered area, unless it is too small to be worth their draw calls.</summary>
    private bool TryAddSurroundings(PixelArea covered, PixelArea part)
    {
        if (covered.IsEmpty)
            return false;
        var before = _remaining.Count;
        covered.AddSurroundings(part, _remaining);
        var additionalCalls = _remaining.Count - before - 1;
        if (covered.Width * covered.Height >= additionalCalls * MinPixelsPerCall)
            return true;
        _remaining.RemoveRange(before, _remaining.Count - before);
        return false;
    }
}
