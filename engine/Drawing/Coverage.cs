using System.Collections.Generic;

namespace GameEngine;

/// <summary>A set of opaque rectangles on a render target, which can tell whether together they hide an area.</summary>
internal sealed class Coverage
{
    private readonly List<PixelArea> _rectangles = [];

    /// <summary>Further opaque areas. They are not tested by <see cref="Covers(PixelArea)"/>, because many small ones would make it slow.</summary>
    private readonly List<PixelArea> _parts = [];

    public void Clear()
    {
        _rectangles.Clear();
        _parts.Clear();
    }

    public void Add(PixelArea area) => _rectangles.Add(area);

    public void AddParts(List<HiddenArea> areas)
    {
        foreach (var hidden in areas)
            _parts.Add(hidden.Area);
    }

    /// <summary>Adds the covered areas to a list, without the outermost pixels that may be covered only partly.</summary>
    public void CopyTo(List<PixelArea> areas, PixelArea within)
    {
        foreach (var rectangle in _rectangles)
            areas.Add(rectangle.WithoutEdgesIn(within));
        areas.AddRange(_parts);
    }

    public bool Covers(PixelArea area) => Covers(area, 0);

    /// <summary>Subtracts the first rectangle that overlaps the area, and tests the four strips around it against the remaining rectangles.</summary>
    private bool Covers(PixelArea area, int firstRectangle)
    {
        if (area.IsEmpty)
            return true;
        for (var i = firstRectangle; i < _rectangles.Count; i++)
        {
            var covered = _rectangles[i].Intersection(area);
            if (covered.IsEmpty)
                continue;
            var (below, above, left, right) = covered.Surroundings(area);
            return Covers(below, i + 1) && Covers(above, i + 1) && Covers(left, i + 1) && Covers(right, i + 1);
        }

        return false;
    }
}
