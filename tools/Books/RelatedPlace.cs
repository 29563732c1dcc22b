using System;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Calculates the place of an item that stands in, on, under or behind another one.</summary>
internal static class RelatedPlace
{
    // The distances between items with the same place, as shares of their size.
    private const float StepOnOrUnder = 0.9f;
    private const float StepInContainer = 0.6f;
    private const float StepBehindBack = 0.8f;

    /// <summary>The part of an item that is hidden by the container that it is in.</summary>
    private const float HiddenInContainer = 0.4f;

    /// <summary>The part of an item that is hidden when it looks over the back of another one.</summary>
    private const float HiddenBehindBack = 0.45f;

    /// <summary>The lowest place in a vehicle, as a share of its size. The hull of a boat rises towards the ends, and would show the feet there.</summary>
    private const float BoatFloor = 0.13f;

    /// <summary>The least height in pixels of what is behind another item, so that it seems to be farther away.</summary>
    private const float MinHeightBehindBack = 8;
    private const float HeightBehind = 10;

    /// <summary>The height in pixels of what is under another item, so that it seems to be between its legs.</summary>
    private const float HeightUnder = 2;

    /// <param name="size">The item's size in pixels.</param>
    /// <param name="other">The thing to which the place refers.</param>
    /// <param name="neighbours">The number of items that already have the same place.</param>
    /// <param name="freeSide">The side of the other thing with more room: 1 for the right, -1 for the left.</param>
    /// <returns>The offset of the item's feet from those of the other thing, and how much nearer to the viewer it is.</returns>
    public static (Vector2 Feet, float Depth) Of(BookRelation relation, float size, BookProp other, float otherSize, int neighbours, int freeSide)
    {
        var floor = other.IsVehicle ? BoatFloor * otherSize : 0;
        var seat = other.Seat * otherSize;
        return relation switch
        {
            BookRelation.On => (new Vector2(seat + neighbours * size * StepOnOrUnder, -otherSize * other.Top), DepthOffset.On),
            BookRelation.In => (
                new Vector2(seat + neighbours * size * StepInContainer, -MathF.Max(otherSize * other.Front - size * HiddenInContainer, floor)),
                DepthOffset.In),
            BookRelation.Under => (new Vector2(neighbours * size * StepOnOrUnder, -HeightUnder), DepthOffset.Under),
            _ when other.Back > 0 => (
                new Vector2(neighbours * size * StepBehindBack, -MathF.Max(otherSize * other.Back - size * HiddenBehindBack, MinHeightBehindBack)),
                DepthOffset.Behind),
            _ => (new Vector2(otherSize * other.Side * freeSide, -HeightBehind), DepthOffset.Behind),
        };
    }
}
