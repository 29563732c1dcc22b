using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using SkiaSharp;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Finds places for the speech bubbles of a spread: the tail ends at the speaker's head, and the body hangs over an empty part.</summary>
/// <param name="things">Everything on the spread.</param>
internal sealed class BookBubbleLayout(BookSpread spread, IReadOnlyList<BookThing> things)
{
    /// <summary>The height of a spread with its texts, in the pixels of <see cref="BookLayout"/>.</summary>
    public const float SpreadHeight = 784;

    // The end of the tail: its distance from the nearer side, and the height of the tail, as shares of the bubble's size.
    private const float TailPlace = 0.243f;
    private const float TailHeight = 0.26f;

    // The size of a bubble with its tail. That of a short text is smaller.
    private const float Width = 288;
    private const float Height = 133;
    private const int ShortTextLetters = 9;
    private const float ShortTextScale = 0.82f;

    /// <summary>The free space between a bubble and the edges of its picture.</summary>
    private const float Margin = 24;

    // The place of the tail's end, as shares of the speaker's height from the middle and from the top of the head.
    private const float TailOffset = 0.2f;
    private const float TailDepth = 0.03f;

    /// <summary>The distance of a bubble beside a head from the middle of the head, as a share of the speaker's height.</summary>
    private const float BesideOffset = 0.3f;

    /// <summary>The height of a speaker, in pixels, from which the head grows no further.</summary>
    private const float MaxHeadHeight = 320;

    /// <summary>The cost of a bubble whose tail ends nearer to another face than to the speaker's, in hidden square pixels.</summary>
    private const float WrongFaceCost = 60_000;

    // The costs of a hidden part of another bubble and of a face, compared with any other thing.
    private const float BubbleCost = 4;
    private const float FaceCost = 12;

    private const float HalfSpread = BookLayout.Width / 2f;

    /// <summary>The areas of the bubbles that have their places.</summary>
    private readonly List<SKRect> _bubbles = [];

    public static float PercentOfWidth(float x) => Math.Clamp(x / BookLayout.Width * 100, 0, 100);

    public static float PercentOfHeight(float y) => Math.Clamp((1 - y / SpreadHeight) * 100, 0, 100);

    /// <summary>The area of a bubble with its tail, in the pixels of <see cref="BookLayout"/>.</summary>
    public static SKRect AreaOf(BookPlace place)
    {
        const float PercentWidth = BookLayout.Width / 100f;
        const float PercentHeight = SpreadHeight / 100;
        return new SKRect(
            place.Left * PercentWidth, (100 - place.Top) * PercentHeight, place.Right * PercentWidth, (100 - place.Bottom) * PercentHeight);
    }

    /// <summary>The end of a bubble's tail.</summary>
    /// <param name="direction">The corner to which the bubble extends from its tail.</param>
    public static Vector2 TailOf(SKRect bubble, string direction)
    {
        var distanceFromSide = TailPlace * bubble.Width;
        var extendsRight = direction.EndsWith("Right", StringComparison.Ordinal);
        var x = extendsRight ? bubble.Left + distanceFromSide : bubble.Right - distanceFromSide;
        return new Vector2(x, ExtendsDown(direction) ? bubble.Top : bubble.Bottom);
    }

    /// <summary>The area of a bubble without its tail.</summary>
    /// <param name="direction">The corner to which the bubble extends from its tail.</param>
    public static SKRect BodyOf(SKRect bubble, string direction)
    {
        var tailHeight = TailHeight * bubble.Height;
        return SKRect.Create(bubble.Left, ExtendsDown(direction) ? bubble.Top + tailHeight : bubble.Top, bubble.Width, bubble.Height - tailHeight);
    }

    /// <summary>The distance in pixels of the end of a bubble's tail from the head of its speaker.</summary>
    public static float TailDistance(BookPlace place, string direction, BookThing speaker)
    {
        var tail = TailOf(AreaOf(place), direction);
        var head = speaker.Head;
        var nearest = new Vector2(Math.Clamp(tail.X, head.Left, head.Right), Math.Clamp(tail.Y, head.Top, head.Bottom));
        return Vector2.Distance(tail, nearest);
    }

    /// <summary>Finds a place for a bubble, which later bubbles avoid, and the corner to which it extends from its tail.</summary>
    /// <param name="side">The page of the speaker: 0 or 1.</param>
    public (BookPlace Place, string Direction) PlaceOf(BookBubble bubble, BookThing speaker, int side)
    {
        var size = new Vector2(Width, Height) * (bubble.Words.Length <= ShortTextLetters ? ShortTextScale : 1);
        var candidates =
            from isRight in new[] { true, false }
            from isBeside in new[] { false, true }
            let wanted = AreaAt(speaker, size, isRight, isBeside)
            let area = InPicture(wanted, side)
            let distance = MathF.Abs(area.Left - wanted.Left) + MathF.Abs(area.Top - wanted.Top)
            let direction = isRight ? "UpperRight" : "UpperLeft"
            let wrongFace = IsAtOtherFace(TailOf(area, direction), speaker, side) ? WrongFaceCost : 0
            // Each pixel by which a bubble is moved costs as much as a hidden column of it.
            orderby distance * size.Y + HiddenArea(area, direction, side) + AreaBeyondFold(area, side) + wrongFace
            select (area, direction);
        var (best, bestDirection) = candidates.First();
        _bubbles.Add(best);
        var place = new BookPlace(PercentOfWidth(best.Left), PercentOfHeight(best.Bottom), PercentOfWidth(best.Right), PercentOfHeight(best.Top));
        return (place, bestDirection);
    }

    private static bool ExtendsDown(string direction) => direction.StartsWith("Lower", StringComparison.Ordinal);

    /// <summary>The area of a bubble above or beside the speaker's head.</summary>
    private static SKRect AreaAt(BookThing speaker, Vector2 size, bool isRight, bool isBeside)
    {
        var headSide = isRight ? 1 : -1;
        // The heads of adults are as large as those of children.
        var height = MathF.Min(speaker.Height, speaker.Look.IsClose ? BookLayout.Height : MaxHeadHeight);
        var topOfHead = new Vector2(speaker.Feet.X + speaker.HeadOffset, speaker.Top);
        var tail = topOfHead + new Vector2(headSide * (isBeside ? BesideOffset : TailOffset), TailDepth) * height;
        if (isBeside)
            tail += new Vector2(headSide * TailPlace * size.X, size.Y / 2);
        return SKRect.Create(tail.X - size.X * (isRight ? TailPlace : 1 - TailPlace), tail.Y - size.Y, size.X, size.Y);
    }

    /// <summary>Whether a point is nearer to the face of somebody else than to that of the speaker.</summary>
    private bool IsAtOtherFace(Vector2 tail, BookThing speaker, int side)
    {
        var distance = DistanceTo(speaker);
        return ThingsOn(side).Any(thing => thing != speaker && thing.HasFace && DistanceTo(thing) < distance);

        float DistanceTo(BookThing thing) => Vector2.Distance(tail, new Vector2(thing.Face.MidX, thing.Face.MidY));
    }

    /// <summary>Moves a bubble into the picture of its page.</summary>
    private SKRect InPicture(SKRect bubble, int side)
    {
        // Half of the gap between two pictures lies on each page.
        const float HalfGap = BookLayout.Gap / 2f;
        var left = spread.IsDivided && side == 1 ? HalfSpread + HalfGap : 0;
        var right = spread.IsDivided && side == 0 ? HalfSpread - HalfGap : BookLayout.Width;
        var x = Math.Clamp(bubble.Left, left + Margin, right - Margin - bubble.Width);
        return SKRect.Create(x, MathF.Max(bubble.Top, Margin), bubble.Width, bubble.Height);
    }

    /// <summary>The area that the body of a bubble hides, in square pixels. Faces and other bubbles count several times.</summary>
    private float HiddenArea(SKRect bubble, string direction, int side)
    {
        var body = BodyOf(bubble, direction);
        return BubbleCost * _bubbles.Sum(other => CommonArea(other, bubble))
            + ThingsOn(side).Where(static thing => thing.Look.Style != BookLookStyle.Blurred)
                .Sum(thing => CommonArea(thing.Area, body) + (thing.HasFace ? FaceCost * CommonArea(thing.Face, body) : 0));
    }

    private IEnumerable<BookThing> ThingsOn(int side) => things.Where(thing => !spread.IsDivided || thing.Page == side);

    private static float CommonArea(SKRect a, SKRect b)
    {
        var width = MathF.Min(a.Right, b.Right) - MathF.Max(a.Left, b.Left);
        var height = MathF.Min(a.Bottom, b.Bottom) - MathF.Max(a.Top, b.Top);
        return width > 0 && height > 0 ? width * height : 0;
    }

    /// <summary>The area of the part of a bubble that lies on the other page.</summary>
    private float AreaBeyondFold(SKRect bubble, int side)
    {
        if (spread.IsDivided)
            return 0;
        var beyond = side == 0 ? bubble.Right - HalfSpread : HalfSpread - bubble.Left;
        return MathF.Max(beyond, 0) * bubble.Height;
    }
}
