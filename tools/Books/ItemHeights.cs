using System;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Calculates the heights at which the items of a page stand or hang, in pixels from the upper edge of the spread.</summary>
/// <param name="isCover">Whether a title hides the upper part of the picture.</param>
/// <param name="hasBubble">Whether somebody on the page speaks in a bubble.</param>
internal sealed class ItemHeights(BookPropCatalog props, BookSizes sizes, BookStage stage, bool isCover, bool hasBubble)
{
    private const float MiddleFeet = 350;

    // The height of things in the air, and on a cover, where they are below its title.
    private const float HighFeet = 190;
    private const float CoverHighFeet = 315;

    /// <summary>The upper end of the sun or the moon on a cover, directly below its title.</summary>
    private const float CoverSkyTop = 130;

    /// <summary>The distance of the upper end of things near the viewer from that of the picture.</summary>
    private const float CloseTop = 118;

    // Smaller distances for children and adults with a hat, whose mouths the lower edge of the picture would otherwise cut off.
    private const float CloseHatTop = 90;
    private const float CloseAdultHatTop = 64;

    // The distances by which things near the viewer are lower on a page with a speech bubble, which would otherwise cover their hair, and by which they
    // are even lower with a thought bubble beside it.
    private const float CloseBubbleRoom = 46;
    private const float CloseThoughtRoom = 22;

    // The least part of a person and of a thing near the viewer that the lower edge of the picture cuts off.
    private const float CloseHidden = 0.2f;
    private const float CloseThingHidden = 0.12f;

    /// <summary>Adults stand a little behind the children.</summary>
    private const float AdultOffset = 14;

    /// <summary>The height of things in the air.</summary>
    public float InAir => isCover ? CoverHighFeet : HighFeet;

    /// <summary>The height of the lower end of an item.</summary>
    public float FeetOf(BookItem item)
    {
        if (item.Y is { } percent)
            return BookLayout.Height * (1 - percent / 100);
        return item.Level switch
        {
            BookLevel.Far => BookLayout.Horizon,
            BookLevel.Close => CloseFeetOf(item),
            BookLevel.Middle => MathF.Max(MiddleFeet, sizes.SizeOf(item) * HeightShareOf(item) + BookLayout.Margin),
            BookLevel.High when props[item.Name].IsInSky => FeetInSky(item),
            BookLevel.High => MathF.Max(InAir, sizes.SizeOf(item) + BookLayout.Margin),
            _ => LaneOf(item) ?? FeetOnGround(item),
        };
    }

    private float FeetOnGround(BookItem item)
    {
        if (item.Pose != null)
            return props.IsAdult(item.Name) ? BookLayout.Ground - AdultOffset : BookLayout.Ground;
        return sizes.IsLarge(item) ? BookLayout.Ground - BookLayout.LargeThingOffset : BookLayout.Ground;
    }

    /// <summary>The height of an item compared with its longer side. Large things in the air, such as a rainbow, are wide.</summary>
    private float HeightShareOf(BookItem item) => item.Pose == null && props[item.Name].Tilt == 0 ? 0.7f : 1;

    /// <summary>The height of the lane on which an item drives; null if it does not drive on a road.</summary>
    private float? LaneOf(BookItem item) =>
        stage.Road is { } percent && item.Pose == null && props[item.Name] is { IsVehicle: true, IsFlat: false }
            ? BookLayout.Ground - (BookLayout.Ground - BookLayout.Height * (1 - percent / 100)) * sizes.Zoom
            : null;

    private float CloseFeetOf(BookItem item)
    {
        var hatTop = props.IsAdult(item.Name) ? CloseAdultHatTop : CloseHatTop;
        var top = BookSizes.HasHat(item) ? hatTop : CloseTop;
        // A thought alone hangs beside the head.
        if (hasBubble)
            top += CloseBubbleRoom + (item.Thought == null ? 0 : CloseThoughtRoom);
        var hiddenShare = item.Pose != null ? CloseHidden : CloseThingHidden;
        return MathF.Max(top + sizes.VisibleHeightOf(item) - sizes.HairHeightOf(item), BookLayout.Height + hiddenShare * sizes.SizeOf(item));
    }

    /// <summary>The lower end of the sun, the moon or a cloud, which stays as far as possible above the hills of the backdrop.</summary>
    private float FeetInSky(BookItem item)
    {
        var height = sizes.VisibleHeightOf(item);
        if (isCover)
            return MathF.Min(CoverHighFeet, CoverSkyTop + height);
        // A group grows upwards from its lowest row.
        return item.Count > 1 ? MathF.Max(HighFeet, height + BookLayout.Margin) : height + BookLayout.Margin / 2;
    }
}
