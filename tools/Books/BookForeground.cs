using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Finds a free lower corner for the blurred foreground of a backdrop.</summary>
internal static class BookForeground
{
    // The size of the thing's square picture, and the free width that the thing needs, in pixels.
    private const float Size = 380;
    private const float FreeWidth = 180;

    /// <summary>The distance in pixels from the lower edge of the spread down to the thing's feet, so that only its upper part is visible.</summary>
    private const float FeetBelowSpread = 133;

    /// <param name="things">Everything on the spread.</param>
    /// <returns>The foreground, or null if the backdrop has none or no corner is free.</returns>
    public static BookThing? Of(BookStage stage, PageArea page, IEnumerable<BookThing> things)
    {
        if (stage.Front == null)
            return null;
        var onGround = things.Where(thing => page.Number < 0 || thing.Page == page.Number).Where(static thing => thing.Feet.Y > BookLayout.Horizon).ToList();
        var roomOnLeft = onGround.Select(thing => thing.Feet.X - thing.Size * BookThing.FilledShare / 2 - page.Left).DefaultIfEmpty(page.Width).Min();
        var roomOnRight = onGround.Select(thing => page.Right - thing.Feet.X - thing.Size * BookThing.FilledShare / 2).DefaultIfEmpty(page.Width).Min();
        if (MathF.Max(roomOnLeft, roomOnRight) < FreeWidth)
            return null;
        var isLeft = roomOnLeft >= roomOnRight;
        var x = isLeft ? page.Left + BookLayout.Margin : page.Right - BookLayout.Margin;
        var feet = new Vector2(x, BookLayout.Height + FeetBelowSpread);
        var look = new BookLook(stage.Front) { IsMirrored = isLeft, Style = BookLookStyle.Blurred };
        return new BookThing(look, null, page.Number, feet, Size, Size * BookThing.FilledShare, 2 * BookLayout.Height, BookMotion.Still);
    }
}
