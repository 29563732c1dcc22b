/*
 * Passes the offset and its three mirror images to AddShadows, one per corner.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

/// <summary>The same towards all four corners.</summary>
public sealed class PixelPerfectOutline : PixelPerfectShadow
{
    public override void Modify(List<UiVertex> triangles)
    {
        var distance = effectDistance;
        // At scale 2, a distance of 1 becomes 0.5 units, one screen pixel.
        if (PixelPerfectEnabled && Canvas is { } canvas)
            distance /= canvas.ScaleFactor;
        var across = distance * new Vector2(1, -1);
        AddShadows(triangles, distance, across, -across, -distance);
    }
}
