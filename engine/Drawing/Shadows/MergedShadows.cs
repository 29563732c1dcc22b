using System.Collections.Generic;

namespace GameEngine;

/// <summary>Finds the areas of the merged shadow map that are out of date, because shadows have changed there or because they have come into view.</summary>
/// <remarks>The other areas are kept from the last frame, because a software renderer takes a millisecond to merge the whole map.</remarks>
internal sealed class MergedShadows
{
    private readonly List<PixelArea> _outdated = [];
    private List<PixelArea> _moving = [];
    private List<PixelArea> _lastMoving = [];
    private (ShadowView View, PixelArea? StaticArea) _lastView;
    private PixelArea _upToDate;

    /// <summary>Adds the texels that a moving caster covers in this frame.</summary>
    public void AddMoving(PixelArea area) => Add(area, _moving);

    /// <summary>Ends the frame, and returns the areas that must be merged again.</summary>
    /// <param name="view">The view of the merged map.</param>
    /// <param name="staticArea">The area of the static map that is merged with the moving casters; null if there is none.</param>
    /// <param name="changed">The area of the static map that has been drawn again.</param>
    /// <param name="visible">The texels on which something in the picture can lie.</param>
    public List<PixelArea> EndFrame(ShadowView view, PixelArea? staticArea, PixelArea changed, PixelArea visible)
    {
        _outdated.Clear();
        if (_lastView != (view, staticArea))
            _upToDate = default;
        _lastView = (view, staticArea);
        foreach (var area in _lastMoving)
            Add(area.Intersection(_upToDate), _outdated);
        foreach (var area in _moving)
            Add(area.Intersection(_upToDate), _outdated);
        if (staticArea is { } origin)
            Add((changed with { X = changed.X - origin.X, Y = changed.Y - origin.Y }).Intersection(_upToDate), _outdated);

        var needed = _upToDate.Union(visible);
        if (_upToDate.IsEmpty)
            Add(needed, _outdated);
        else
            _upToDate.AddSurroundings(needed, _outdated);
        _upToDate = needed;
        (_moving, _lastMoving) = (_lastMoving, _moving);
        _moving.Clear();
        return _outdated;
    }

    /// <summary>Adds an area to a list, and replaces overlapping ones by their union.</summary>
    private static void Add(PixelArea area, List<PixelArea> areas)
    {
        if (area.IsEmpty)
            return;
        for (var i = areas.Count - 1; i >= 0; i--)
        {
            if (!areas[i].Overlaps(area))
                continue;
            area = area.Union(areas[i]);
            areas.RemoveAt(i);
            // The larger area may overlap those that were tested before.
            i = areas.Count;
        }

        areas.Add(area);
    }
}
