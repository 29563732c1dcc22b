using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Calculates the position and size of everything on a spread. All lengths are in pixels, from the upper left.</summary>
internal sealed class BookLayout
{
    public const int Width = 1152;
    public const int Height = 576;

    /// <summary>The width of the gap between the pictures of a divided spread.</summary>
    public const int Gap = 16;

    private const float PixelsPerMetre = 268;
    private const float Margin = 20;

    // The heights at which things stand.
    private const float Ground = 512;
    private const float Horizon = 396;
    private const float MiddleFeet = 350;
    private const float HighFeet = 190;

    /// <summary>The height of the horizon in the percentage that authors write.</summary>
    private const float HorizonPercent = 38;

    /// <summary>The scale of things near the horizon.</summary>
    private const float FarScale = 0.55f;

    /// <summary>The part of the spread's width that a cover shows, since a cover is higher than a spread.</summary>
    private const float CoverWidth = 846;

    /// <summary>The height at which high things are placed on a cover, below its title.</summary>
    private const float CoverHighFeet = 290;

    /// <summary>The greatest height of a thing on the ground that does not reach the title of a cover.</summary>
    private const float MaxHeightOnCover = 384;

    /// <summary>The height that is added for clothes, which may be a hat.</summary>
    private const float HatHeight = 56;

    /// <summary>Things above this size, in metres, stand behind the others, a little nearer to the horizon.</summary>
    private const float LargeSize = 1.3f;
    private const float LargeThingOffset = 34;

    /// <summary>Adults stand a little behind the children.</summary>
    private const float AdultOffset = 14;

    /// <summary>The height of an adult compared with a child.</summary>
    private const float AdultHeight = 1.5f;

    /// <summary>The width of a person as a share of the height.</summary>
    private const float PersonWidth = 0.8f;

    /// <summary>The angle by which people turn towards the middle, in degrees.</summary>
    private const float DefaultYaw = 18;

    /// <summary>The angle by which people turn who look to the left or right, in degrees.</summary>
    private const float SidewaysYaw = 55;

    // The distances within a group of equal things, as shares of their size.
    private const float ColumnStep = 1.06f;
    private const float RowStep = 0.86f;

    /// <summary>The part of a thing that is hidden by the container that it is in.</summary>
    private const float HiddenInContainer = 0.4f;

    /// <summary>The part of a thing that is hidden when it looks over the back of another one.</summary>
    private const float HiddenBehindBack = 0.45f;

    private readonly BookPropCatalog _props;
    private readonly List<BookThing> _things = [];
    private readonly List<(BookItem Item, BookThing Thing)> _placed = [];

    private float _highFeet;
    private float _zoom = 1;

    private BookLayout(BookPropCatalog props) => _props = props;

    /// <summary>The things of a spread, ordered from back to front.</summary>
    public static List<BookThing> Of(BookPropCatalog props, BookSpread spread)
    {
        var layout = new BookLayout(props);
        var isCover = spread.Pages.Count == 0;
        layout._highFeet = isCover ? CoverHighFeet : HighFeet;
        if (isCover)
            layout._zoom = layout.CoverZoom(spread.Items);
        layout.Place(spread.Items, -1, isCover ? (Width - CoverWidth) / 2 : 0, isCover ? CoverWidth : Width);
        foreach (var (number, page) in spread.Pages.Index())
            layout.Place(page.Items, number, number * Width / 2f, Width / 2f);
        return [.. layout._things.OrderBy(static thing => thing.Depth)];
    }

    /// <summary>The scale of everything on a cover that keeps the tallest thing below the title.</summary>
    private float CoverZoom(BookItem[] items)
    {
        var onGround = items.Where(static item => IsFree(item) && item.Level == BookLevel.Ground && item.Y == null);
        var tallest = onGround.Select(HeightAboveGround).DefaultIfEmpty().Max();
        return MathF.Min(1, MaxHeightOnCover / tallest);
    }

    private float HeightAboveGround(BookItem item) => SizeOf(item) + (item.Worn.Count > 0 ? HatHeight : 0) + (IsLarge(item) ? LargeThingOffset : 0);

    private bool IsLarge(BookItem item) => SizeOf(item) > LargeSize * PixelsPerMetre;

    /// <summary>Whether an item is placed by itself, and not in, on, under or behind another one.</summary>
    private static bool IsFree(BookItem item) => item.Relation == BookRelation.None;

    /// <summary>Places the items of a page, or those of the whole spread (page -1).</summary>
    private void Place(IReadOnlyList<BookItem> items, int page, float left, float width)
    {
        // Items up to here look to the right, as a share of the width.
        const float MaxLookingRight = 0.55f;
        var all = WithBases(items);
        var row = all.FindAll(static item => IsFree(item) && item.X == null);
        var middles = row.Zip(MiddlesInRow(row, left, width)).ToDictionary();
        foreach (var item in all.Where(IsFree))
        {
            var middle = item.X is { } percent ? left + percent / 100 * width : middles[item];
            PlaceFree(item, page, middle, looksRight: middle < left + width * MaxLookingRight);
        }

        foreach (var item in all.Where(static item => !IsFree(item)))
            PlaceRelated(item, page);
    }

    /// <summary>The middles of items that stand side by side. Few items have gaps between them, and many overlap.</summary>
    private List<float> MiddlesInRow(List<BookItem> row, float left, float width)
    {
        var widths = row.ConvertAll(WidthOf);
        var spare = width - 2 * Margin - widths.Sum();
        var gap = spare > 0 ? spare / (row.Count + 1) : spare / Math.Max(row.Count - 1, 1);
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

    /// <summary>Adds the things that items are in, on, under or behind, unless they are already there.</summary>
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

    /// <summary>The length of the longer side of an item's visible part.</summary>
    private float SizeOf(BookItem item)
    {
        var personHeight = _props.IsAdult(item.Name) ? AdultHeight : 1;
        return ScaleOf(item) * PixelsPerMetre * (item.Pose != null ? personHeight : _props[item.Name].Size);
    }

    /// <summary>The side of an item's square picture.</summary>
    private float PictureSizeOf(BookItem item) => item.Pose != null
        ? ScaleOf(item) * PixelsPerMetre * BookFigurePainter.MetresOf(_props, item)
        : SizeOf(item) / BookThing.FilledShare;

    private float WidthOf(BookItem item) => SizeOf(item) * (item.Pose != null ? PersonWidth : 1) * ColumnsOf(item.Count);

    /// <summary>The number of columns in which a group of equal things stands.</summary>
    private static int ColumnsOf(int count) => count switch
    {
        <= 3 => count,
        4 => 2,
        <= 6 => 3,
        <= 8 => 4,
        _ => 5,
    };

    private float FeetOf(BookItem item)
    {
        if (item.Y is { } percent)
            return Height * (1 - percent / 100);
        return item.Level switch
        {
            BookLevel.Far => Horizon,
            BookLevel.Middle => MiddleFeet,
            BookLevel.High => MathF.Max(_highFeet, SizeOf(item) + Margin),
            _ when item.Pose != null => _props.IsAdult(item.Name) ? Ground - AdultOffset : Ground,
            _ => IsLarge(item) ? Ground - LargeThingOffset : Ground,
        };
    }

    private void PlaceFree(BookItem item, int page, float x, bool looksRight)
    {
        var feet = FeetOf(item);
        var size = SizeOf(item);
        var columns = ColumnsOf(item.Count);
        for (var i = 0; i < item.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var countInRow = Math.Min(columns, item.Count - row * columns);
            var rowStep = size * (item.Level == BookLevel.Ground ? RowStep : 1);
            var position = new Vector2(x + (column - (countInRow - 1) / 2f) * size * ColumnStep, feet - row * rowStep);
            Add(item, page, position, PictureSizeOf(item), looksRight, position.Y);
        }
    }

    /// <summary>Places an item in, on, under or behind another one.</summary>
    private void PlaceRelated(BookItem item, int page)
    {
        var (baseItem, baseThing) = _placed.FindLast(placed => placed.Item.Name == item.Base);
        var (offset, depth) = OffsetOf(item, page, baseItem, baseThing);
        if (item.X is { } percent)
            offset.X = (percent - 50) / 100 * SizeOf(baseItem);
        var feet = baseThing.Feet + offset;
        if (item.Relation == BookRelation.On)
            feet.Y = MathF.Max(feet.Y, MathF.Min(SizeOf(item), baseThing.Feet.Y));
        Add(item, page, feet, PictureSizeOf(item), looksRight: offset.X <= 0, baseThing.Depth + depth);
        if (item.Relation != BookRelation.In)
            return;
        // The front of the container is drawn again, over the item.
        var front = baseThing.Look with { Part = BookLookPart.Front, HasShadow = false };
        _things.Add(baseThing with { Look = front, Depth = baseThing.Depth + 0.45f, Motion = BookMotion.Still });
    }

    /// <summary>The offset of an item's feet from those of the thing that it refers to, and how much nearer to the viewer it is.</summary>
    private (Vector2 Feet, float Depth) OffsetOf(BookItem item, int page, BookItem baseItem, BookThing baseThing)
    {
        var prop = _props[item.Base!];
        var baseSize = SizeOf(baseItem);
        var size = SizeOf(item);
        // Items with the same place stand side by side.
        var others = _placed.Count(placed => placed.Thing.Page == page && placed.Item.Base == item.Base && placed.Item.Relation == item.Relation);
        return item.Relation switch
        {
            BookRelation.On => (new Vector2(others * size * 0.9f, -baseSize * prop.Top), 0.5f),
            BookRelation.In => (new Vector2(others * size * 0.6f, -MathF.Max(baseSize * prop.Front - size * HiddenInContainer, 0)), 0.4f),
            BookRelation.Under => (new Vector2(others * size * 0.9f, -2), 0.6f),
            _ when prop.Back > 0 => (new Vector2(others * size * 0.8f, -MathF.Max(baseSize * prop.Back - size * HiddenBehindBack, 8)), -0.5f),
            _ => (new Vector2(baseSize * prop.Side * TowardsMiddle(baseThing), -10), -0.5f),
        };
    }

    private void Add(BookItem item, int page, Vector2 feet, float size, bool looksRight, float depth)
    {
        var defaultFacing = looksRight ? 1 : -1;
        var facing = item.Facing != 0 ? item.Facing : defaultFacing;
        var pictureFacing = _props[item.Name].Facing;
        var isMirrored = item.Pose == null && pictureFacing != 0 && pictureFacing != facing;
        var yaw = item.Pose == null ? 0 : -facing * (item.Facing != 0 ? SidewaysYaw : DefaultYaw);
        var hasShadow = HasShadow(item);
        var nextLook = item.NextPose == null ? null : Look(item.NextPose);
        var thing = new BookThing(Look(item.Pose), nextLook, page, feet, size, depth, item.Motion);
        _things.Add(thing);
        _placed.Add((item, thing));
        if (item.Thought != null)
            AddThought(item, thing);

        BookLook Look(string? pose) => BookLook.Of(item, pose, yaw, isMirrored, hasShadow);
    }

    /// <summary>Whether an item stands on the ground.</summary>
    private bool HasShadow(BookItem item)
    {
        if (item.Relation is BookRelation.On or BookRelation.In || item.Level is BookLevel.Middle or BookLevel.High)
            return false;
        return !(item.Y > HorizonPercent) && !_props[item.Name].IsFlat && item.Motion != BookMotion.Fly;
    }

    /// <summary>The side on which a thing has more room: 1 for the right, -1 for the left.</summary>
    private static int TowardsMiddle(BookThing thing)
    {
        var isRightOfMiddle = thing.Page < 0 ? thing.Feet.X > Width / 2f : thing.Feet.X % (Width / 2f) > Width / 4f + 1;
        return isRightOfMiddle ? -1 : 1;
    }

    private void AddThought(BookItem item, BookThing thinker)
    {
        const float BubbleSize = 190;
        var side = TowardsMiddle(thinker);
        var feet = new Vector2(thinker.Feet.X + side * 0.62f * SizeOf(item), thinker.Feet.Y - SizeOf(item) * 0.92f);
        feet.Y = MathF.Max(feet.Y, BubbleSize);
        var look = new BookLook(item.Thought!, null, 0, side < 0, null, "", HasShadow: false, BookLookPart.Thought);
        _things.Add(new BookThing(look, null, thinker.Page, feet, BubbleSize, thinker.Depth + 0.7f, BookMotion.Appear));
    }
}
