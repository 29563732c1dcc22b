namespace GameEngine;

/// <summary>A column or row of a sliced or tiled sprite.</summary>
/// <param name="From">The start, as a distance from the sprite's lower left corner.</param>
/// <param name="To">The end, as a distance from the sprite's lower left corner.</param>
/// <param name="PixelFrom">The texture's first column or row of pixels that the piece shows.</param>
/// <param name="PixelTo">The texture's column or row of pixels at which the piece ends.</param>
/// <param name="IsMiddle">Whether the piece lies between the borders.</param>
internal readonly record struct SpritePiece(float From, float To, float PixelFrom, float PixelTo, bool IsMiddle)
{
    public float Length => To - From;

    public float Pixels => PixelTo - PixelFrom;
}
