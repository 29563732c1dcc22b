using System;
using System.Numerics;
using SkiaSharp;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>A person or thing with its position and size on a spread, in pixels.</summary>
/// <param name="NextLook">The appearance after a change of pose; null if there is none.</param>
/// <param name="Page">The page to which it belongs: 0 or 1, or -1 for the whole spread.</param>
/// <param name="Feet">The point above which it is drawn: on the ground, on another thing or in the air. Measured from the spread's upper left.</param>
/// <param name="Size">The width and height of its square picture.</param>
/// <param name="Height">The height of the visible part.</param>
/// <param name="Depth">The order in which things are painted. Those with a higher depth cover the others.</param>
/// <param name="HasFace">Whether it has a face that must stay visible.</param>
/// <param name="HeadOffset">The distance of an animal's head or a vehicle's front from its middle, to the right.</param>
internal sealed record BookThing(
    BookLook Look, BookLook? NextLook, int Page, Vector2 Feet, float Size, float Height, float Depth, BookMotion Motion, bool HasFace = false,
    float HeadOffset = 0)
{
    /// <summary>The height of the ground in the square picture, as a share of its size from the top.</summary>
    public const float GroundShare = 0.94f;

    /// <summary>The length of a thing's longer side in the square picture, as a share of its size.</summary>
    public const float FilledShare = 0.88f;

    // The widths of a person's body and face, and the distances of the face's upper and lower end from the top, as shares of the person's height.
    private const float BodyWidth = 0.6f;
    private const float FaceWidth = 0.56f;
    private const float FaceTop = 0.1f;
    private const float FaceBottom = 0.5f;

    /// <summary>The upper end of the visible part.</summary>
    public float Top => Feet.Y - Height;

    /// <summary>The area that the thing itself covers, or the body of a person without outstretched arms.</summary>
    public SKRect Area => Part(Look.Pose != null ? Height * BodyWidth : Size * FilledShare, 0, 1);

    /// <summary>The area of a person's or animal's face. An animal that is not posed stands sideways, so that its face may be on either side.</summary>
    public SKRect Face => Part(Look.Pose != null ? Height * FaceWidth : Size * FilledShare, FaceTop, FaceBottom);

    /// <summary>The area of the head. An animal that stands sideways has it at one end, and the heads of adults are as large as those of children.</summary>
    public SKRect Head
    {
        get
        {
            const float MaxSize = 170;
            const float Share = 0.5f;
            var size = Look.IsClose ? Height * Share : MathF.Min(Height * Share, MaxSize);
            var middle = Feet.X + HeadOffset;
            return new SKRect(middle - size / 2, Top, middle + size / 2, Top + size);
        }
    }

    public Vector2 UpperLeft => Feet - new Vector2(Size / 2, Size * GroundShare);

    /// <summary>The area of a given width between two heights, which are shares of the thing's height from the top.</summary>
    private SKRect Part(float width, float from, float to) => new(Feet.X - width / 2, Top + from * Height, Feet.X + width / 2, Top + to * Height);
}
