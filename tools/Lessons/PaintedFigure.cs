using System.Numerics;
using SkiaSharp;

namespace WrenfoldTools.Lessons;

/// <summary>The picture of a posed child, for use in the illustration of an activity.</summary>
/// <param name="Picture">A square image, with the ground near its lower edge.</param>
/// <param name="Hands">The hands alone, at their places in a picture of the same size.</param>
/// <param name="HoldingPosition">The point at which the child holds things, as a position in the picture from 0 to 1 and from the upper left.</param>
internal sealed record PaintedFigure(SKImage Picture, SKImage Hands, Vector2 HoldingPosition)
{
    /// <summary>The height that the picture covers, which leaves room for a jump.</summary>
    public const float Metres = 1.5f;
}
