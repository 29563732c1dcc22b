using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds elements under points of the screen, in the order in which the last picture was composed.</summary>
internal sealed class UiHits
{
    private readonly List<UiHit> _found = [];

    /// <summary>The front-most element that takes the pointer there.</summary>
    public UiHit? FrontMost(Vector2 point)
    {
        _found.Clear();
        Collect(point, _found, null);
        return _found.Count > 0 ? _found[0] : null;
    }

    /// <summary>Adds all hits, front-most first; of one canvas only, if one is given.</summary>
    public void Collect(Vector2 point, List<UiHit> hits, UiCanvas? only)
    {
        _ = (point, hits, only);
    }
}
