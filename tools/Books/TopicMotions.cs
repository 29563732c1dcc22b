using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Generates the animation clips of a topic book, in which things come, go and change while their page is read.</summary>
internal sealed class TopicMotions(BookFile book, IReadOnlyList<List<BookThing>> layouts)
{
    /// <summary>The time before the first movement of a page.</summary>
    private const float StartSeconds = 0.3f;

    /// <summary>The time from one movement to the next.</summary>
    private const float StepSeconds = 0.35f;

    /// <summary>The time from one appearing thing to the next, at the pace at which the narrator counts.</summary>
    private const float CountSeconds = 0.6f;

    private const float HopSeconds = 0.5f;
    private const float WalkSeconds = 1.2f;
    private const float FallSeconds = 0.6f;
    private const float PopSeconds = 0.35f;

    /// <summary>The height above its place at which a flying thing enters, in pixels.</summary>
    private const float FlightRise = 60;

    private static readonly BookMotion[] Arrivals = [BookMotion.Enter, BookMotion.Fall, BookMotion.Fly, BookMotion.Appear];

    public static string SpreadName(int number) => $"Spread{number + 1}";

    public static string PictureName(int number) => $"Picture{number + 1}";

    public static string ThingName(int index) => $"Thing{index}";

    /// <summary>The clip that shows the cover.</summary>
    public object Title() => new { seconds = 1f, tracks = Shown(-1) };

    /// <summary>The clip of a page. The things of the other page are as they are before or after it has been read.</summary>
    public object Page(int page)
    {
        var (number, side) = Math.DivRem(page, 2);
        var spread = book.Spreads[number];
        var tracks = Shown(number);
        var time = StartSeconds;
        var end = time;
        foreach (var (index, thing) in layouts[number].Index().OrderBy(static thing => thing.Item.Feet.X))
        {
            var owner = Math.Max(thing.Page, 0);
            var picture = PictureName(spread.IsDivided ? owner : 0);
            var track = owner == side ? Moving(thing, LeftOf(spread, thing), WayOut(spread, thing), time) : Resting(thing, wasRead: owner < side);
            if (track.Count > 0)
                tracks[$"{SpreadName(number)}/{picture}/{ThingName(index)}"] = track;
            if (owner != side || thing.Motion == BookMotion.Still)
                continue;
            end = time + WalkSeconds;
            time += thing.Motion == BookMotion.Appear ? CountSeconds : StepSeconds;
        }

        return new { seconds = end + HopSeconds, tracks };
    }

    /// <summary>Tracks that show one spread, or the cover (-1), and hide all others.</summary>
    private Dictionary<string, object> Shown(int shown)
    {
        var tracks = new Dictionary<string, object>();
        for (var number = -1; number < book.Spreads.Count; number++)
            tracks[number < 0 ? "Cover" : SpreadName(number)] = new { active = new object[][] { [0, number == shown] } };
        return tracks;
    }

    /// <summary>The track of a thing while the other page is read.</summary>
    private Dictionary<string, object> Resting(BookThing thing, bool wasRead)
    {
        var track = new Dictionary<string, object>();
        var isVisible = wasRead ? thing.Motion != BookMotion.Leave : !Arrivals.Contains(thing.Motion);
        if (thing.Motion is not (BookMotion.Hop or BookMotion.Still))
            track["active"] = new object[][] { [0, isVisible] };
        if (thing.NextLook != null)
            track["sprite"] = new object[][] { [0, PathOf(wasRead ? thing.NextLook : thing.Look)] };
        return track;
    }

    /// <summary>The track of a thing while its own page is read.</summary>
    /// <param name="left">The left edge of its picture.</param>
    /// <param name="wayOut">The distance to the right at which it is outside the picture; negative if it enters or leaves on the left.</param>
    /// <param name="start">The second at which it begins to move.</param>
    private Dictionary<string, object> Moving(BookThing thing, float left, float wayOut, float start)
    {
        var home = At(0, 0);
        var outside = At(wayOut, 0);
        var above = At(0, BookLayout.Height);
        var farLeft = At(-BookLayout.Width, FlightRise);
        var track = thing.Motion switch
        {
            BookMotion.Hop => new() { ["scale"] = new object[][] { [0, 1], [start, 1], [start + HopSeconds / 3, 1.1f], [start + HopSeconds, 1, "overshoot"] } },
            BookMotion.Enter => Moved([[0, outside], [start, outside], [start + WalkSeconds, home]]),
            BookMotion.Leave => Moved([[0, home], [start, home], [start + WalkSeconds, outside]]),
            BookMotion.Fall => Moved([[0, above], [start, above], [start + FallSeconds, home, "overshoot"]]),
            BookMotion.Fly => Moved([[0, farLeft], [start, farLeft], [start + WalkSeconds, home]]),
            BookMotion.Appear => new()
            {
                ["active"] = new object[][] { [0, false], [start, true] },
                ["scale"] = new object[][] { [0, 0.01f], [start, 0.01f], [start + PopSeconds, 1, "overshoot"] },
            },
            _ => new Dictionary<string, object>(),
        };
        if (thing.NextLook != null)
            track["sprite"] = new object[][] { [0, PathOf(thing.Look)], [start + HopSeconds / 3, PathOf(thing.NextLook)] };
        return track;

        // The anchored position of the thing when it is moved by some pixels.
        float[] At(float right, float up) => [thing.Feet.X - left + right, up - thing.UpperLeft.Y - thing.Size];
    }

    private static Dictionary<string, object> Moved(object[][] places) => new()
    {
        ["active"] = new object[][] { [0, true] },
        ["UiRect.AnchoredPosition"] = places,
    };

    /// <summary>The side on which a thing enters or leaves: -1 for the left, 1 for the right.</summary>
    /// <remarks>It is the nearer side of the whole spread. But if each page has a picture of its own, nothing moves backwards.</remarks>
    private static int SideOf(BookSpread spread, BookThing thing)
    {
        var direction = DirectionOf(thing);
        if (!spread.IsDivided || direction == 0)
            return thing.Feet.X < BookLayout.Width / 2f ? -1 : 1;
        return thing.Motion == BookMotion.Leave ? direction : -direction;
    }

    /// <summary>The distance to the right at which a thing is outside its picture; negative for the left.</summary>
    private static float WayOut(BookSpread spread, BookThing thing)
    {
        var side = SideOf(spread, thing);
        var left = LeftOf(spread, thing);
        var right = spread.IsDivided ? left + (BookLayout.Width - BookLayout.Gap) / 2f : BookLayout.Width;
        var toEdge = side < 0 ? thing.Feet.X - left : right - thing.Feet.X;
        return side * MathF.Max(BookLayout.Width / 4f + thing.Size, toEdge + thing.Size / 2);
    }

    /// <summary>The direction in which a thing moves forwards: -1 for left, 1 for right.</summary>
    /// <returns>0 for a thing without a front, and for a posed figure whose turn is not <see cref="BookTurn.Sideways"/>.</returns>
    private static int DirectionOf(BookThing thing)
    {
        if (thing.Look.Pose == null)
            return MathF.Sign(thing.HeadOffset);
        return thing.Look.Turn == BookTurn.Sideways ? thing.Look.Facing : 0;
    }

    /// <summary>The left edge of the picture in which a thing is.</summary>
    private static float LeftOf(BookSpread spread, BookThing thing) =>
        spread.IsDivided && thing.Page == 1 ? (BookLayout.Width + BookLayout.Gap) / 2f : 0;

    private string PathOf(BookLook look) => BookPaths.PartsOf(book) + look.Key;
}
