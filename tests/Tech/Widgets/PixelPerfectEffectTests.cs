using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class PixelPerfectEffectTests : EngineTest
{
    [Fact]
    public void PixelPerfectShadowIsDrawnBehindTheGraphicWithALimitedOffset()
    {
        var shadow = AddToPicture<PixelPerfectShadow>();
        shadow.UseCustomColor = true;
        shadow.effectDistance = new Vector2(1000, -700);
        // The offset is limited to 600 units on each axis.
        Assert.Equal([(600, -600, 0.25f), (0, 0, 0.5f)], Modify(shadow));
    }

    [Fact]
    public void PixelPerfectOutlineIsOneScreenPixelWide()
    {
        var outline = AddToPicture<PixelPerfectOutline>();
        outline.UseCustomColor = true;
        outline.useGraphicAlpha = false;
        Assert.Equal([(0.5f, -0.5f, 0.5f), (0.5f, 0.5f, 0.5f), (-0.5f, -0.5f, 0.5f), (-0.5f, 0.5f, 0.5f), (0, 0, 0.5f)], Modify(outline));
    }

    /// <summary>Adds an effect to a picture on a canvas with two screen pixels for each unit.</summary>
    private static T AddToPicture<T>() where T : UiMeshEffect, new()
    {
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        canvas.ScaleFactor = 2;
        var picture = new SceneObject("Picture");
        picture.Transform.SetParent(canvas.Transform, keepWorld: false);
        return picture.Add<T>();
    }

    /// <summary>Returns the position and alpha of a translucent vertex and its copies, in the order in which they are drawn.</summary>
    private static IEnumerable<(float X, float Y, float Alpha)> Modify(UiMeshEffect effect)
    {
        var vertices = new List<UiVertex> { new() { Color = Color.White.WithAlpha(0.5f) } };
        effect.Modify(vertices);
        return vertices.Select(static vertex => (vertex.Position.X, vertex.Position.Y, vertex.Color.A));
    }
}
