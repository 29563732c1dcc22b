/*
 * Checks the vertices that the shadow and outline effects write for a single half-transparent
 * corner. Both effects sit on one picture under a canvas of scale 2, and the local Modify runs one
 * effect over a fresh list and reduces each vertex to x, y and alpha. The expected lists also fix
 * the order: the copies come first and the graphic's own vertex last, so the graphic is drawn over
 * them.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class PixelPerfectEffectTests : HostTestBase
{
    [Fact]
    public void PixelPerfectEffectsAddTheirCopiesBelowTheGraphic()
    {
        var corner = new UiVertex { Color = Color.White.WithAlpha(0.5f) };
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.ScaleFactor = 2;
        var picture = new SceneObject("Picture");
        picture.Transform.SetParent(canvas.Transform, keepWorld: false);

        var shadow = picture.Add<PixelPerfectShadow>();
        shadow.UseCustomColor = true;
        shadow.effectDistance = new Vector2(1000, -700);
        // A shadow is at most 600 units away.
        Assert.Equal([(600, -600, 0.25f), (0, 0, 0.5f)], Modify(shadow));

        var outline = picture.Add<PixelPerfectOutline>();
        outline.UseCustomColor = true;
        // Without the graphic's alpha the copies keep 0.5, whereas the shadow's copy came out at
        // 0.25 from the same half-transparent corner.
        outline.useGraphicAlpha = false;
        // On this canvas, a pixel of the screen is half a unit.
        Assert.Equal([(0.5f, -0.5f, 0.5f), (0.5f, 0.5f, 0.5f), (-0.5f, -0.5f, 0.5f), (-0.5f, 0.5f, 0.5f), (0, 0, 0.5f)], Modify(outline));

        IEnumerable<(float, float, float)> Modify(UiMeshEffect effect)
        {
            var triangles = new List<UiVertex> { corner };
            effect.Modify(triangles);
            return triangles.Select(static vertex => (vertex.Position.X, vertex.Position.Y, vertex.Color.A));
        }
    }
}
