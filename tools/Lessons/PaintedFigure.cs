using System.Numerics;

namespace WrenfoldTools.Lessons;

/// <summary>A child as it is put into pictures.</summary>
/// <param name="Picture">A square with the ground near its lower edge.</param>
/// <param name="Hands">Where the hands are, each from 0 to 1 and from the upper left.</param>
internal sealed record PaintedFigure(byte[] Picture, Vector2 Hands)
{
    /// <summary>What the square shows; room enough for a jump.</summary>
    public const float Metres = 1.5f;
}
