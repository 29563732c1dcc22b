using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Enables pointer input for the canvas on its object, and for nested canvases without a ray caster of their own.</summary>
public sealed class UiRayCaster : UiPart
{
    /// <summary>Adds all elements of the canvas that the pointer can hit at a screen point, front-most first.</summary>
    public void CollectHits(Vector2 point, List<UiHit> hits) => InterfaceModule.Current.HitTester.Collect(point, hits, UiRect.OwnCanvas);
}
