using System.Collections.Generic;

namespace GameEngine;

/// <summary>Finds the rectangles of a large background that the elements in front of it leave visible.</summary>
internal sealed class ExposedParts
{
    /// <summary>Fewer hidden pixels than this are not worth the additional draw calls around them.</summary>
    private const int MinHiddenPixels = 16_000;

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
            var covered = hidden.Intersection(part);
            if (covered.IsEmpty || covered.Width * covered.Height < MinHiddenPixels)
            {
                _remaining.Add(part);
                continue;
            }

            covered.AddSurroundings(part, _remaining);
        }

        _parts.Clear();
        _parts.AddRange(_remaining);
    }
}
