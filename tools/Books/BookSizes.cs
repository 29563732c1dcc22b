using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Calculates the sizes of people and things in a picture, in pixels.</summary>
/// <param name="zoom">The scale of the whole picture.</param>
internal sealed class BookSizes(BookPropCatalog props, float zoom)
{
    /// <summary>Children are one metre high, so a size compared with the height of a child is also one in metres.</summary>
    private const float PixelsPerMetre = 268;

    /// <summary>The scale of things near the horizon.</summary>
    private const float FarScale = 0.55f;

    /// <summary>The scale of things near the viewer.</summary>
    private const float CloseScale = 2;

    // The limits for the sizes of things near the viewer.
    private const float MinCloseSize = 400;
    private const float MaxCloseSize = 560;
    private const float MaxCloseAdultSize = 720;

    /// <summary>The height of an adult compared with a child.</summary>
    private const float AdultHeight = 1.38f;

    // The widths of a child as shares of the height: without and with outstretched arms.
    private const float PersonWidth = 0.62f;
    private const float ArmsWidth = 0.95f;

    /// <summary>The factor on the width of adults, whose heads are no larger than those of children.</summary>
    private const float AdultWidth = 0.8f;

    /// <summary>The factor on the width of animals, many of which stand on four legs or have a tail.</summary>
    private const float AnimalWidth = 1.12f;

    // The heights that are added for clothes, which may be a hat, and for a jump.
    private const float HatHeight = 56;
    private const float JumpHeight = 92;

    /// <summary>Things that are drawn above this size stand behind the others. In metres, if the picture is not enlarged.</summary>
    private const float LargeSize = 1.3f;

    /// <summary>The greatest zoom of a picture, which is enlarged as far as everything on its pages fits in.</summary>
    private const float MaxZoom = 1.35f;

    // The greatest zoom of a picture in which nothing is larger than a share of a child's height, and this share.
    private const float MaxZoomOfSmallThings = 1.65f;
    private const float SmallThing = 0.62f;

    /// <summary>The greatest zoom of a picture with something in the sky, such as the sun or a cloud. With a larger one, the hills would cover it.</summary>
    private const float MaxZoomWithSky = 1.1f;

    // The greatest width and height of what stands on a page.
    private const float MaxWidth = BookLayout.Width / 2f - 2 * BookLayout.Margin;
    private const float MaxHeight = 440;

    /// <summary>The greatest height of what stands below a speech or thought bubble.</summary>
    private const float MaxHeightBelowBubble = 350;

    /// <summary>The greatest height of a thing on the ground that does not reach the title of a cover.</summary>
    private const float MaxHeightOnCover = 368;

    public float Zoom => zoom;

    /// <summary>The sizes in the picture on a page, which may be that of the whole spread.</summary>
    public static BookSizes Of(BookPropCatalog props, BookSpread spread, int page)
    {
        var natural = new BookSizes(props, 1);
        if (spread.Pages.Count == 0)
            return new BookSizes(props, natural.CoverZoom(spread.Items));
        var pages = spread.IsDivided ? [spread.Pages[page]] : spread.Pages;
        var items = pages.SelectMany(static page => page.Items).Concat(spread.Items).ToList();
        // An author who states places has composed the picture by hand.
        if (items.Exists(static item => item.Relation == BookRelation.None && (item.X != null || item.Level == BookLevel.Far)))
            return natural;
        var maxZoom = items.TrueForAll(natural.IsSmall) ? MaxZoomOfSmallThings : MaxZoom;
        if (items.Exists(item => props[item.Name].IsInSky))
            maxZoom = MaxZoomWithSky;
        return new BookSizes(props, Math.Clamp(pages.Min(natural.FittingZoom), 1, maxZoom));
    }

    /// <summary>The length of the longer side of an item's visible part.</summary>
    public float SizeOf(BookItem item) => ScaleOf(item) * PixelsPerMetre * NaturalSizeOf(item);

    /// <summary>The height above the ground of an item's upper end.</summary>
    public float VisibleHeightOf(BookItem item)
    {
        const float HatShare = 0.16f;
        const float HeldShare = 0.3f;
        // Most pictures are a little lower than wide.
        const float PictureHeight = 0.85f;
        if (item.Pose == null)
            return SizeOf(item) * (props[item.Name].IsUpright ? 1 : PictureHeight);
        var added = (HasHat(item) ? HatShare : 0) + (props.HoldsAboveHead(item) ? HeldShare : 0);
        return HairHeightOf(item) + SizeOf(item) * (BookPoses.HeightOf(item.Pose) + added);
    }

    /// <summary>Whether somebody wears a hat or a crown.</summary>
    public static bool HasHat(BookItem item) =>
        item.Worn.Any(static garment => garment.EndsWith("Hat", StringComparison.Ordinal) || garment.EndsWith("Crown", StringComparison.Ordinal));

    /// <summary>The height of the part of a child's hair above the height that counts as the child's size.</summary>
    public float HairHeightOf(BookItem item)
    {
        const float HairShare = 0.08f;
        return props.IsPerson(item.Name) && !props.IsAdult(item.Name) ? HairShare * SizeOf(item) : 0;
    }

    /// <summary>The distance of an animal's head or a vehicle's front from its middle, in the direction in which it looks.</summary>
    public float HeadOffsetOf(BookItem item, BookTurn turn)
    {
        // Shares of the animal's size. The last one is for a posed animal on four legs, seen from the side.
        const float Offset = 0.25f;
        const float UprightOffset = 0.08f;
        const float PosedOffset = 0.35f;
        var size = SizeOf(item);
        var drawn = props.Drawn(item);
        if (item.Pose != null && !BookPoses.IsStretchedOut(item.Pose))
            return BookPoses.IsStanding(item.Pose) && props.IsFourLegged(item.Name) ? size * PosedOffset * MathF.Sin((int)turn * MathF.PI / 180) : 0;
        return drawn.Facing == 0 ? 0 : size * (drawn.IsUpright ? UprightOffset : Offset);
    }

    /// <summary>The side of an item's square picture.</summary>
    public float PictureSizeOf(BookItem item) => item.Pose != null
        ? ScaleOf(item) * PixelsPerMetre * BookFigurePainter.MetresOf(props, item)
        : SizeOf(item) / BookThing.FilledShare;

    public float WidthOf(BookItem item)
    {
        if (item.Pose == null)
            return SizeOf(item) * (ColumnsOf(item.Count) + (IsStaggered(item) ? 0.5f : 0));
        return WidthOfFigure(item, BookPoses.HasArmsOut(item.Pose) ? ArmsWidth : PersonWidth) * ColumnsOf(item.Count);
    }

    /// <summary>The distance that the middle of an item keeps from the edges of its page. People need room for their arms and hair.</summary>
    public float ReachOf(BookItem item) => item.Pose == null ? WidthOf(item) / 2 : MathF.Max(WidthOf(item), WidthOfFigure(item, ArmsWidth)) / 2;

    /// <summary>The distance that the middle of an item keeps from the left edge of its picture, where a long tail needs room.</summary>
    public float LeftReachOf(BookItem item) => MathF.Max(ReachOf(item), item.Pose == null ? 0 : SizeOf(item) * props[item.Name].Tail);

    public bool IsLarge(BookItem item) => SizeOf(item) > LargeSize * PixelsPerMetre;

    private bool IsSmall(BookItem item) => SizeOf(item) <= SmallThing * PixelsPerMetre && (item.Base == null || props[item.Base].Size <= SmallThing);

    /// <summary>The number of columns in which a group of equal things stands.</summary>
    public static int ColumnsOf(int count) => count switch
    {
        <= 3 => count,
        4 => 2,
        <= 6 => 3,
        <= 8 => 4,
        _ => 5,
    };

    /// <summary>Whether the things of each second row look out between those of the row before it.</summary>
    public static bool IsStaggered(BookItem item) =>
        item.Level == BookLevel.Ground && item.Count > ColumnsOf(item.Count) && item.Count % ColumnsOf(item.Count) == 0;

    /// <summary>The scale of everything on a cover that keeps the tallest thing below the title.</summary>
    private float CoverZoom(BookItem[] items)
    {
        var onGround = items.Where(static item => item is { Relation: BookRelation.None or BookRelation.On, Level: BookLevel.Ground, Y: null });
        return MathF.Min(1, MaxHeightOnCover / onGround.Select(item => HeightAboveGround(item, items)).DefaultIfEmpty().Max());
    }

    private float WidthOfFigure(BookItem item, float width)
    {
        if (props.IsAdult(item.Name))
            width *= AdultWidth;
        else if (!props.IsPerson(item.Name))
            width *= AnimalWidth;
        return SizeOf(item) * width;
    }

    /// <summary>The greatest scale at which the items of a page fit into it.</summary>
    private float FittingZoom(BookPage page)
    {
        var items = page.Items.Where(static item => item.Level != BookLevel.Close).ToList();
        var bases = items.Where(item => item.Base != null && !items.Exists(other => other.Name == item.Base)).Select(static item => item.Base!).Distinct();
        items.AddRange(bases.Select(BookItem.Read).ToList());
        var row = items.FindAll(static item => item.Relation == BookRelation.None);
        var width = row.Sum(WidthOf);
        if (row.Count > 0)
            width += BeyondMargin(row[0]) + BeyondMargin(row[^1]);
        var height = items.Where(static item => item.Level == BookLevel.Ground).Select(item => HeightAboveGround(item, items)).DefaultIfEmpty().Max();
        var hasBubble = page.Bubbles.Count > 0 || items.Exists(static item => item.Thought != null);
        return MathF.Min(MaxWidth / MathF.Max(width, 1), (hasBubble ? MaxHeightBelowBubble : MaxHeight) / MathF.Max(height, 1));
    }

    /// <summary>The width that an item at an edge of the page needs beside itself, beyond the margin.</summary>
    private float BeyondMargin(BookItem item) => MathF.Max(ReachOf(item) - WidthOf(item) / 2 - BookLayout.Margin, 0);

    private float HeightAboveGround(BookItem item, IReadOnlyCollection<BookItem> items)
    {
        var below = item.Relation == BookRelation.On ? items.FirstOrDefault(other => other.Name == item.Base) : null;
        if (below != null)
            return SizeOf(below) * props[below.Name].Top + SizeOf(item);
        var isBehindCounter = props.IsPerson(item.Name) && items.Any(other => props[other.Name].IsCounter);
        return HeightAboveGround(item) + (isBehindCounter ? BookLayout.CounterDepth : 0);
    }

    private float HeightAboveGround(BookItem item)
    {
        // A balloon or an umbrella rises above the head.
        const float HeldHeight = 94;
        var height = SizeOf(item) + (BookPoses.IsJump(item.Pose) ? JumpHeight : 0) + (IsLarge(item) ? BookLayout.LargeThingOffset : 0);
        if (props.HoldsAboveHead(item))
            return height + HeldHeight;
        return height + (item.Worn.Count > 0 ? HatHeight : 0);
    }

    private float ScaleOf(BookItem item)
    {
        var scale = item.Scale * (item.Pose == null ? 1 : props[item.Name].PosedScale);
        return item.Level switch
        {
            BookLevel.Far => zoom * FarScale * scale,
            BookLevel.Close => CloseSizeOf(item, scale) / (PixelsPerMetre * NaturalSizeOf(item)),
            _ => zoom * scale,
        };
    }

    /// <summary>The size of an item near the viewer. Small things become so large that they fill much of the picture, too.</summary>
    private float CloseSizeOf(BookItem item, float scale)
    {
        var size = CloseScale * scale * PixelsPerMetre * NaturalSizeOf(item);
        return Math.Clamp(size, MinCloseSize, props.IsAdult(item.Name) ? MaxCloseAdultSize : MaxCloseSize);
    }

    /// <summary>The length of the longer side of an item's visible part, compared with the height of a child.</summary>
    private float NaturalSizeOf(BookItem item)
    {
        var prop = props.Drawn(item);
        if (item.Pose == null)
            return prop.Size;
        return props.IsAdult(item.Name) ? AdultHeight : prop.PosedHeight;
    }
}
