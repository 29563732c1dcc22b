using System;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Creates what is painted for the items of a page: how they turn, which hand they use, and what they think of.</summary>
internal sealed class ItemFigures(BookPropCatalog props, BookSizes sizes, BookStage stage)
{
    /// <summary>The greatest height, in the percent that authors write, at which things still stand on the ground, as on the far bank of a lake.</summary>
    private const float HorizonPercent = 45;

    /// <summary>The side of the square picture of a thought bubble, in pixels.</summary>
    private const float ThoughtSize = 190;

    /// <summary>The distance from the side of a head to the middle of a thought bubble whose tail does not touch the head, in pixels.</summary>
    private const float ThoughtTailRoom = 84;

    // The widths of a head from its middle, as shares of the size of its owner: without and with pigtails.
    private const float HalfHeadWidth = 0.34f;
    private const float HalfWidthWithPigtails = 0.45f;

    public BookThing Create(BookItem item, int page, ItemPlace place)
    {
        var defaultFacing = place.LooksRight ? 1 : -1;
        var facing = item.Facing != 0 ? item.Facing : defaultFacing;
        var drawn = props.Drawn(item);
        var turn = TurnOf(item, place.Neighbour);
        // Whoever greets or listens raises the outer hand, which hides nobody and shows its palm. But an umbrella is held over others.
        var isFree = (item.Held == null && props.IsPerson(item.Name)) || (place.Neighbour == BookNeighbour.Figure && !props.HoldsAboveHead(item));
        var usesOuterHand = isFree && BookPoses.UsesOuterHand(item.NextPose ?? item.Pose);
        var usesLeftHand = usesOuterHand ? facing < 0 : facing > 0;
        var nextLook = item.NextPose == null ? null : Look(item.NextPose);
        return new BookThing(
            Look(item.Pose), nextLook, page, place.Feet, sizes.PictureSizeOf(item), sizes.VisibleHeightOf(item), place.Depth, item.Motion,
            props.HasFace(item), sizes.HeadOffsetOf(item, turn) * facing);

        string? Turned(string? pose)
        {
            if (usesLeftHand)
                return BookPoses.WithLeftHand(pose);
            return item.Facing < 0 ? BookPoses.RunningLeft(pose) : pose;
        }

        BookLook Look(string? pose) => new(item.Name, BookPoses.Complete(Turned(pose)))
        {
            Facing = facing,
            Turn = turn,
            IsMirrored = item.Pose == null && drawn.Facing != 0 && drawn.Facing != facing,
            Held = item.Held,
            Worn = string.Join('+', item.Worn),
            HasShadow = HasShadow(item),
            IsClose = item.Level == BookLevel.Close,
            Drawn = drawn.Name == item.Name ? null : drawn.Name,
            IsAfloat = drawn.Draught > 0 && !stage.IsUnderWater,
        };
    }

    /// <summary>The width from the middle of somebody's head that the head and a thought beside it need.</summary>
    public float WidthForThought(BookItem item) => DistanceOfThought(item) + ThoughtSize / 2;

    /// <summary>Creates the bubble with what somebody thinks of.</summary>
    /// <param name="side">The side of the thinker on which it hangs: 1 for the right, -1 for the left.</param>
    /// <param name="top">The least distance of the bubble's lower end from the upper edge of the spread, in pixels.</param>
    public BookThing CreateThought(BookItem item, BookThing thinker, int side, float top)
    {
        // The place of the bubble beside the thinker's head, as shares of the thinker's size from the feet.
        const float SideOffset = 0.62f;
        const float HeightOffset = 0.92f;
        const float CloseHeightOffset = 1;
        var heightOffset = item is { Level: BookLevel.Close, Pose: not null } ? CloseHeightOffset : HeightOffset;
        var size = sizes.SizeOf(item);
        var area = thinker.Page < 0 ? PageArea.OfSpread() : PageArea.OfPage(thinker.Page, hasOwnPicture: false);
        var distance = MathF.Max(SideOffset * size, DistanceOfThought(item));
        // An animal that looks to the side of the bubble has its head there, too.
        var head = thinker.Feet.X + (MathF.Sign(thinker.HeadOffset) == side ? thinker.HeadOffset : 0);
        var x = Math.Clamp(head + side * distance, area.Left + ThoughtSize / 2, area.Right - ThoughtSize / 2);
        var feet = new Vector2(x, MathF.Max(thinker.Feet.Y - size * heightOffset, top));
        var look = new BookLook(item.Thought!) { IsMirrored = side < 0, Style = BookLookStyle.Thought };
        return new BookThing(look, null, thinker.Page, feet, ThoughtSize, ThoughtSize, thinker.Depth + DepthOffset.Thought, BookMotion.Appear);
    }

    /// <summary>The least distance of the middle of a thought bubble from that of the thinker's head.</summary>
    private float DistanceOfThought(BookItem item)
    {
        // There is no room for more beside a head near the viewer.
        var hasPigtails = item.Level != BookLevel.Close && props.HasPigtails(item.Name);
        return (hasPigtails ? HalfWidthWithPigtails : HalfHeadWidth) * sizes.SizeOf(item) + ThoughtTailRoom;
    }

    /// <summary>The angle by which an item turns to the side that it looks to. Whoever holds out a hand to the reader faces the reader.</summary>
    private BookTurn TurnOf(BookItem item, BookNeighbour neighbour)
    {
        if (item.Facing != 0 && item.Pose != null)
            return BookPoses.TurnsLess(item.Pose, !props.IsPerson(item.Name)) ? BookTurn.Moderate : BookTurn.Sideways;
        if (item.Pose is null or "HandToReader")
            return BookTurn.None;
        if (neighbour != BookNeighbour.None && BookPoses.LooksAtThing(item.Pose))
            return BookTurn.Watching;
        return neighbour == BookNeighbour.Figure ? BookTurn.Moderate : BookTurn.Slight;
    }

    /// <summary>Whether an item stands on ground that is in the picture, and so has a shadow.</summary>
    private bool HasShadow(BookItem item)
    {
        if (item.Relation is BookRelation.On or BookRelation.In || item.Level is BookLevel.Middle or BookLevel.High or BookLevel.Close)
            return false;
        return !(item.Y > HorizonPercent) && !props[item.Name].IsFlat && item.Motion != BookMotion.Fly;
    }
}
