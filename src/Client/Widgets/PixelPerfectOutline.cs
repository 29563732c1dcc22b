using System.Collections.Generic;
using System.Numerics;
using GameEngine;

/// <summary>Outlines the image or text on its object with a shadow towards each of the four corners.</summary>
public sealed class PixelPerfectOutline : PixelPerfectShadow
{
    public override void Modify(List<UiVertex> triangles)
    {
        var distance = effectDistance;
        if (PixelPerfectEnabled && Canvas is { } canvas)
            distance /= canvas.ScaleFactor;
        var mirrored = distance * new Vector2(1, -1);
        AddShadows(triangles, distance, mirrored, -mirrored, -distance);
    }
}
