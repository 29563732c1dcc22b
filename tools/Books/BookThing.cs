using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>A painted person or thing in its place on a spread.</summary>
/// <param name="Look">How it looks at first.</param>
/// <param name="NextLook">How it looks after a change of pose; null if it stays as it is.</param>
/// <param name="Page">The page whose text it belongs to: 0 or 1, or -1 for the whole spread.</param>
/// <param name="Feet">The middle of its lower edge on the ground, from the spread's upper left.</param>
/// <param name="Size">The side of its square picture.</param>
/// <param name="Depth">What is nearer to the reader has more and is painted later.</param>
internal sealed record BookThing(BookLook Look, BookLook? NextLook, int Page, Vector2 Feet, float Size, float Depth, BookMotion Motion)
{
    /// <summary>Where the ground is in the square picture, as a share of its height from above.</summary>
    public const float GroundShare = 0.94f;

    /// <summary>How much of the square a thing's longer side takes.</summary>
    public const float FilledShare = 0.88f;

    public Vector2 UpperLeft => Feet - new Vector2(Size / 2, Size * GroundShare);
}
