/*
 * Checks that an SVG picture is drawn with its colour filter, and that sources with nothing to
 * show are refused with a reason.
 */
using System;
using GameEngine;
using SkiaSharp;
using Xunit;

namespace Tests.Drawing;

public sealed class VectorPictureTests
{
    [Fact]
    public void VectorPictureAppliesSvgColourMatrices()
    {
        using var picture = new VectorPicture("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8">
              <filter id="paint" color-interpolation-filters="sRGB">
                <feColorMatrix in="SourceGraphic" values="0 0 0 0 0.8 0 0 0 0 0.4 0 0 0 0 0.2 0 0 0 1 0"/>
              </filter>
              <rect width="8" height="8" filter="url(#paint)"/>
            </svg>
            """);

        using var drawn = SKBitmap.Decode(picture.Draw(1));

        // The last number of each matrix row is a constant: 0.8, 0.4 and 0.2 times 255 give 204,
        // 102 and 51, hence CC, 66 and 33. The filter names sRGB because SVG otherwise computes in
        // linear light, which would change these values.
        Assert.Equal(new SKColor(0xCC, 0x66, 0x33), drawn.GetPixel(4, 4));
    }

    [Theory]
    [InlineData("", "the SVG image is malformed: Root element is missing.")]
    [InlineData("<svg><rect></svg>", "the SVG image is malformed: The 'rect' start tag on line 1 position 7 does not match")]
    [InlineData("<html><p/></html>", "an SVG image begins with <svg>, not <html>")]
    [InlineData("<svg width='8' height='8'/>", "there is nothing to draw")]
    public void VectorPictureRefusesSourcesThatShowNothing(string source, string reason) =>
        Assert.StartsWith(reason, Assert.Throws<FormatException>(() => new VectorPicture(source)).Message);
}
