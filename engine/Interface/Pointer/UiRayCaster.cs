using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Lets the pointer reach the elements of the canvas beside it; switched off, the canvas takes none.</summary>
public sealed class UiRayCaster : UiPart
{
    /// <summary>Adds all elements under a point of the screen, front-most first.</summary>
    public void HitsAt(Vector2 point, List<UiHit> hits) => InterfaceModule.Current.Hits.Collect(point, hits, UiRect.OwnCanvas);
}
