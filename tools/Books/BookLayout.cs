using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Finds the place and size of everything on a spread.</summary>
internal sealed class BookLayout
{
    public const int Width = 1152;
    public const int Height = 576;

    /// <summary>Between the pictures of a divided spread.</summary>
    public const int Gap = 16;

    private const float PixelsPerMetre = 268;
    private const float Ground = 512;
    private const float Horizon = 396;
    private const float HorizonPercent = 38;
    private const float FarScale = 0.55f;
    private const float MiddleFeet = 350;
    private const float HighFeet = 190;

    /// <summary>What a cover shows of the spread's width.</summary>
    private const float CoverWidth = 846;

    /// <summary>Below the title.</summary>
    private const float CoverHighFeet = 290;

    /// <summary>How high somebody on the ground can be without reaching the title of a cover.</summary>
    private const float CoverRoom = 384;

    /// <summary>What clothes, which may be a hat, add to the height of somebody.</summary>
    private const float HatHeight = 56;
    private const float Margin = 20;

    /// <summary>Larger things stand behind the others, a little nearer to the horizon.</summary>
    private const float LargeSize = 1.3f;
    private const float LargeStep = 34;

    /// <summary>Grown-ups stand behind the children.</summary>
    private const float GrownUpStep = 14;
    private const float PersonWidth = 0.8f;
    private const float Turn = 18;
    private const float SideTurn = 55;
    private const float ColumnStep = 1.06f;
    private const float RowStep = 0.86f;

    /// <summary>How much of a thing is hidden by what it is in.</summary>
    private const float SunkenShare = 0.4f;

    /// <summary>How much of a thing is hidden by the back over which it looks.</summary>
    private const float PeepingShare = 0.45f;

    private readonly BookProps _props;
    private readonly List<BookThing> _things = [];
    private readonly List<(BookItem Item, BookThing Thing)> _placed = [];

    private float _highFeet;
    private float _zoom = 1;

    private BookLayout(BookProps props) => _props = props;

    /// <summary>The things of a spread, those in the background first.</summary>
    public static List<BookThing> Of(BookProps props, BookSpread spread)
    {
        var layout = new BookLayout(props);
        // A cover is higher, and so shows less of the sides.
        var isCover = spread.Pages.Count == 0;
        layout._highFeet = isCover ? CoverHighFeet : HighFeet;
        if (isCover)
            layout._zoom = layout.CoverZoom(spread.Items);
        layout.Place(spread.Items, -1, isCover ? (Width - CoverWidth) / 2 : 0, isCover ? CoverWidth : Width);
        foreach (var (number, page) in spread.Pages.Index())
            layout.Place(page.Items, number, number * Width / 2f, Width / 2f);
        return [.. layout._things.OrderBy(static thing => thing.Depth)];
    }

    /// <summary>Makes everything on a cover so much smaller that the title hides nobody's head.</summary>
    private float CoverZoom(BookItem[] items)
    {
        var highest = items.Where(static item => IsFree(item) && item.Level == BookLevel.Ground && item.Y == null)
            .Select(item => SizeOf(item) + (item.Worn.Count > 0 ? HatHeight : 0) + (SizeOf(item) > LargeSize * PixelsPerMetre ? LargeStep : 0))
            .DefaultIfEmpty().Max();
        return MathF.Min(1, CoverRoom / highest);
    }

    private static bool IsFree(BookItem item) => item.Relation == BookRelation.None;

    private void Place(IReadOnlyList<BookItem> items, int page, float left, float width)
    {
        const float LooksRightUpTo = 0.55f;
        var all = WithBases(items);
        var row = all.FindAll(static item => IsFree(item) && item.X == null);
        var middles = row.Zip(SpreadOut(row, left, width)).ToDictionary();
        foreach (var item in all.Where(IsFree))
        {
            var middle = item.X is { } stated ? left + stated / 100 * width : middles[item];
            PlaceFree(item, page, middle, looksRight: middle < left + width * LooksRightUpTo);
        }

        foreach (var item in all.Where(static item => !IsFree(item)))
            PlaceRelated(item, page);
    }

    /// <summary>The middles of items side by side. Few items have gaps between them, and many overlap.</summary>
    private List<float> SpreadOut(List<BookItem> row, float left, float width)
    {
        var widths = row.ConvertAll(WidthOf);
        var rest = width - 2 * Margin - widths.Sum();
        var gap = rest > 0 ? rest / (row.Count + 1) : rest / Math.Max(row.Count - 1, 1);
        var x = left + Margin + MathF.Max(gap, 0);
        var middles = new List<float>();
        foreach (var itemWidth in widths)
        {
            var half = itemWidth / 2;
            middles.Add(itemWidth < width ? Math.Clamp(x + half, left + half, left + width - half) : left + width / 2);
            x += itemWidth + gap;
        }

        return middles;
    }

    /// <summary>Adds the things that others are in, on, under or behind, unless they are there already.</summary>
    private List<BookItem> WithBases(IReadOnlyList<BookItem> items)
    {
        var all = new List<BookItem>();
        foreach (var item in items)
        {
            var known = items.Concat(_placed.Where(static placed => placed.Thing.Page < 0).Select(static placed => placed.Item)).Concat(all);
            if (item.Base != null && !known.Any(other => other.Name == item.Base))
                all.Add(BookItem.Read("still " + item.Base));
            all.Add(item);
        }

        return all;
    }

    private float ScaleOf(BookItem item) =>
        _zoom * item.Scale * (item.Level == BookLevel.Far ? FarScale : 1) * (item.Pose == null ? 1 : _props[item.Name].PosedScale);

    /// <summary>The visible longer side in pixels.</summary>
    private float SizeOf(BookItem item) =>
        ScaleOf(item) * PixelsPerMetre * (item.Pose != null ? (_props.IsGrownUp(item.Name) ? 1.5f : 1) : _props[item.Name].Size);

    /// <summary>The side of the square picture in pixels.</summary>
    private float SquareOf(BookItem item) => item.Pose != null
        ? ScaleOf(item) * PixelsPerMetre * BookFigurePainter.MetresOf(_props, item)
        : SizeOf(item) / BookThing.FilledShare;

    private float WidthOf(BookItem item) => SizeOf(item) * (item.Pose != null ? PersonWidth : 1) * Columns(item.Count);

    private static int Columns(int count) => count switch
    {
        <= 3 => count,
        4 => 2,
        <= 6 => 3,
        <= 8 => 4,
        _ => 5,
    };

    private void PlaceFree(BookItem item, int page, float x, bool looksRight)
    {
        var feet = item.Y is { } height ? Height * (1 - height / 100) : item.Level switch
        {
            BookLevel.Far => Horizon,
            BookLevel.Middle => MiddleFeet,
            BookLevel.High => MathF.Max(_highFeet, SizeOf(item) + Margin),
            _ when item.Pose != null => _props.IsGrownUp(item.Name) ? Ground - GrownUpStep : Ground,
            _ => SizeOf(item) > LargeSize * PixelsPerMetre ? Ground - LargeStep : Ground,
        };
        var size = SizeOf(item);
        var columns = Columns(item.Count);
        for (var i = 0; i < item.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var inRow = Math.Min(columns, item.Count - row * columns);
            var rowStep = size * (item.Level == BookLevel.Ground ? RowStep : 1);
            var place = new Vector2(x + (column - (inRow - 1) / 2f) * size * ColumnStep, feet - row * rowStep);
            Add(item, page, place, SquareOf(item), looksRight, place.Y);
        }
    }

    private void PlaceRelated(BookItem item, int page)
    {
        var (baseItem, thing) = _placed.FindLast(placed => placed.Item.Name == item.Base);
        var prop = _props[item.Base!];
        var baseSize = SizeOf(baseItem);
        var size = SizeOf(item);
        var square = SquareOf(item);
        var others = _placed.Count(placed => placed.Thing.Page == page && placed.Item.Base == item.Base && placed.Item.Relation == item.Relation);
        var (offset, depth) = item.Relation switch
        {
            BookRelation.On => (new Vector2(others * size * 0.9f, -baseSize * prop.Top), 0.5f),
            BookRelation.In => (new Vector2(others * size * 0.6f, -MathF.Max(baseSize * prop.Front - size * SunkenShare, 0)), 0.4f),
            BookRelation.Under => (new Vector2(others * size * 0.9f, -2), 0.6f),
            _ when prop.Back > 0 => (new Vector2(others * size * 0.8f, -MathF.Max(baseSize * prop.Back - size * PeepingShare, 8)), -0.5f),
            _ => (new Vector2(baseSize * prop.Side * TowardsMiddle(thing), -10), -0.5f),
        };
        if (item.X is { } shift)
            offset.X = (shift - 50) / 100 * baseSize;
        var feet = thing.Feet + offset;
        if (item.Relation == BookRelation.On)
            feet.Y = MathF.Max(feet.Y, MathF.Min(size, thing.Feet.Y));
        Add(item, page, feet, square, looksRight: offset.X <= 0, thing.Depth + depth);
        if (item.Relation != BookRelation.In)
            return;
        var front = thing.Look with { Part = BookLookPart.Front, HasShadow = false };
        _things.Add(thing with { Look = front, Depth = thing.Depth + 0.45f, Motion = BookMotion.Still });
    }

    private void Add(BookItem item, int page, Vector2 feet, float size, bool looksRight, float depth)
    {
        var facing = item.Facing != 0 ? item.Facing : looksRight ? 1 : -1;
        var looks = _props[item.Name].Looks;
        var isMirrored = item.Pose == null && looks != 0 && looks != facing;
        var yaw = item.Pose == null ? 0 : -facing * (item.Facing != 0 ? SideTurn : Turn);
        var hasShadow = item.Relation is BookRelation.None or BookRelation.Under or BookRelation.Behind
            && item.Level is BookLevel.Ground or BookLevel.Far && !(item.Y > HorizonPercent) && !_props[item.Name].IsFlat && item.Motion != BookMotion.Fly;
        BookLook Look(string? pose) => BookLook.Of(item, pose, yaw, isMirrored, hasShadow);
        var thing = new BookThing(Look(item.Pose), item.NextPose == null ? null : Look(item.NextPose), page, feet, size, depth, item.Motion);
        _things.Add(thing);
        _placed.Add((item, thing));
        if (item.Thought != null)
            AddThought(item, thing);
    }

    /// <summary>On which side there is more room: 1 on the right, -1 on the left.</summary>
    private static int TowardsMiddle(BookThing thing) =>
        (thing.Page < 0 ? thing.Feet.X > Width / 2f : thing.Feet.X % (Width / 2f) > Width / 4f + 1) ? -1 : 1;

    private void AddThought(BookItem item, BookThing thinker)
    {
        const float ThoughtSize = 190;
        var side = TowardsMiddle(thinker);
        var feet = new Vector2(thinker.Feet.X + side * 0.62f * SizeOf(item), thinker.Feet.Y - SizeOf(item) * 0.92f);
        feet.Y = MathF.Max(feet.Y, ThoughtSize);
        var look = new BookLook(item.Thought!, null, 0, side < 0, null, "", HasShadow: false, BookLookPart.Thought);
        _things.Add(new BookThing(look, null, thinker.Page, feet, ThoughtSize, thinker.Depth + 0.7f, BookMotion.Appear));
    }
}
