using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Places the items of a page, or those of the whole spread, in the picture.</summary>
internal sealed class ItemPlacer
{
    /// <summary>The distance by which every second figure in a row stands behind the others, in pixels.</summary>
    private const float RowOffset = 16;

    // The places of people behind a counter, and of the things on it, as shares of its size from its middle.
    private const float PersonAtCounter = -0.24f;
    private const float ThingOnCounter = 0.22f;

    // The distances within a group of equal things, as shares of their size.
    private const float ColumnStep = 1.06f;
    private const float RowStep = 0.72f;

    /// <summary>The distance by which every second thing of a group in the air or far away is higher than its neighbours, as a share of its size.</summary>
    private const float FlightStep = 0.28f;

    /// <summary>
    /// The least size of things whose feet the leaves of a tree hide, compared with the height of a child. Smaller ones, such as an apple, hang in front of
    /// the leaves.
    /// </summary>
    private const float MinCoveredSize = 0.28f;

    /// <summary>The greatest depth of things that lie on the ground. They cover what is at the horizon, but nobody who stands on them.</summary>
    private const float MaxFloorDepth = BookLayout.Horizon + 1;

    private readonly BookPropCatalog _props;
    private readonly BookScene _scene;
    private readonly PageArea _page;
    private readonly BookSizes _sizes;
    private readonly ItemHeights _heights;
    private readonly ItemFigures _figures;

    /// <summary>Whether somebody on the page speaks in a bubble.</summary>
    private readonly bool _hasBubble;

    /// <param name="scene">Everything that has been placed on the spread so far. The items are added to it.</param>
    public ItemPlacer(BookPropCatalog props, BookSpread spread, PageArea page, BookScene scene)
    {
        _props = props;
        _scene = scene;
        _page = page;
        _sizes = BookSizes.Of(props, spread, page.PictureNumber);
        var stage = props.StageOf(spread.BackdropOf(page.PictureNumber));
        _hasBubble = page.Number >= 0 && spread.Pages[page.Number].Bubbles.Count > 0;
        _heights = new ItemHeights(props, _sizes, stage, page.IsCover, _hasBubble);
        _figures = new ItemFigures(props, _sizes, stage);
    }

    public void Place(IReadOnlyList<BookItem> items)
    {
        var all = WithBases(items);
        var free = all.FindAll(static item => item.Relation == BookRelation.None);
        var counter = free.Find(item => _props[item.Name].IsCounter && item.Level == BookLevel.Ground);
        var behindCounter = counter == null ? [] : free.FindAll(item => _props.IsPerson(item.Name) && item is { X: null, Level: BookLevel.Ground });
        free.RemoveAll(behindCounter.Contains);
        PlaceRow(free);
        foreach (var (index, item) in behindCounter.Index())
            PlaceBehind(counter!, item, index, behindCounter.Count);
        foreach (var item in all.Where(static item => item.Relation != BookRelation.None))
        {
            for (var i = 0; i < item.Count; i++)
                PlaceRelated(item, behindCounter.Count == 1 && item.Base == counter!.Name ? ThingOnCounter : 0);
        }
    }

    /// <summary>Adds the things that items are in, on, under or behind, unless they are already there.</summary>
    private List<BookItem> WithBases(IReadOnlyList<BookItem> items)
    {
        var all = new List<BookItem>();
        foreach (var item in items)
        {
            // Things of the whole spread, which were placed first, serve both pages.
            var known = items.Concat(_scene.Placed.Where(static placed => placed.Thing.Page < 0).Select(static placed => placed.Item)).Concat(all);
            if (item.Base != null && !known.Any(other => other.Name == item.Base))
                all.Add(BookItem.Read("still " + item.Base));
            all.Add(item);
        }

        return all;
    }

    /// <summary>Places items side by side. Every second person or posed animal stands a little behind the others.</summary>
    private void PlaceRow(List<BookItem> items)
    {
        var row = new PageRow(_props, _sizes, _page, items);
        var figuresInRow = 0;
        foreach (var item in items)
        {
            var isInRow = item is { Pose: not null, Level: BookLevel.Ground, Y: null };
            var isSetBack = isInRow && figuresInRow % 2 == 1;
            if (isInRow)
                figuresInRow++;
            var feet = new Vector2(row.MiddleOf(item) - RoomForThought(item, row.MiddleOf(item)), _heights.FeetOf(item) - (isSetBack ? RowOffset : 0));
            PlaceGroup(item, feet, row.LooksRight(item), NeighbourOf(item, items));
        }
    }

    /// <summary>How far to the left somebody moves so that the thought hangs beside the head, and not before it; negative for the right.</summary>
    private float RoomForThought(BookItem item, float middle)
    {
        // With a speech bubble on the other side, somebody near the viewer stays in the middle, below both.
        if (item is not { Thought: not null, X: null } || (_hasBubble && item.Level == BookLevel.Close))
            return 0;
        var isOnRight = SideOfThought(item, middle) > 0;
        var room = isOnRight ? _page.Right - middle : middle - _page.Left;
        var missing = MathF.Max(_figures.WidthForThought(item) - room, 0);
        return isOnRight ? missing : -missing;
    }

    private static BookNeighbour NeighbourOf(BookItem item, List<BookItem> items)
    {
        if (items.Exists(other => other != item && other.Pose != null))
            return BookNeighbour.Figure;
        return items.Count > 1 ? BookNeighbour.Thing : BookNeighbour.None;
    }

    /// <summary>Places an item, or as many equal ones as it stands for, in rows.</summary>
    private void PlaceGroup(BookItem item, Vector2 feet, bool looksRight, BookNeighbour neighbour)
    {
        var size = _sizes.SizeOf(item);
        var columns = BookSizes.ColumnsOf(item.Count);
        for (var i = 0; i < item.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            var countInRow = Math.Min(columns, item.Count - row * columns);
            var place = column - (countInRow - 1) / 2f;
            var height = row * size;
            if (item.Level == BookLevel.Ground)
            {
                place += BookSizes.IsStaggered(item) ? row % 2 / 2f - 0.25f : 0;
                height *= RowStep;
            }
            else
            {
                height += column % 2 * size * FlightStep;
            }

            var position = new Vector2(feet.X + place * size * ColumnStep, feet.Y - height);
            var depth = _props[item.Name].IsOnFloor ? MathF.Min(position.Y, MaxFloorDepth) : position.Y;
            Add(item, new ItemPlace(position, depth, looksRight, neighbour));
        }
    }

    /// <summary>Places a person behind a counter, to the left of the things on it, or several people side by side.</summary>
    private void PlaceBehind(BookItem counter, BookItem person, int index, int count)
    {
        var counterThing = _scene.Placed.FindLast(placed => placed.Item == counter).Thing;
        var share = count == 1 ? PersonAtCounter : (index + 0.5f) / count - 0.5f;
        var feet = counterThing.Feet + new Vector2(share * _sizes.SizeOf(counter), -BookLayout.CounterDepth * _sizes.Zoom);
        Add(person, new ItemPlace(feet, counterThing.Depth + DepthOffset.AtCounter, LooksRight: share < 0));
    }

    /// <summary>Places an item in, on, under or behind another one.</summary>
    /// <param name="defaultX">The item's place if the author states none, as a share of the other one's size from its middle.</param>
    private void PlaceRelated(BookItem item, float defaultX)
    {
        var (baseItem, baseThing) = _scene.Placed.FindLast(placed =>
            placed.Item.Name == item.Base && (placed.Thing.Page == _page.Number || placed.Thing.Page < 0));
        if (baseItem == null)
            throw new FormatException($"\"{item.Base}\" must be listed before the {item.Name} that is placed at it");
        var baseProp = _props[baseItem.Name];
        var baseSize = _sizes.SizeOf(baseItem);
        // Items with the same place stand side by side.
        var others = _scene.Placed.Count(placed =>
            placed.Thing.Page == _page.Number && placed.Item.Base == item.Base && placed.Item.Relation == item.Relation);
        var (offset, depth) = RelatedPlace.Of(item.Relation, _sizes.SizeOf(item), baseProp, baseSize, others, BookLayout.TowardsMiddle(baseThing));
        offset.X = item.X is { } percent ? (percent - 50) / 100 * baseSize : offset.X + defaultX * baseSize;
        if (item.Y is { } height)
            offset.Y = -height / 100 * baseSize;
        var feet = baseThing.Feet + offset;
        var isOn = item.Relation == BookRelation.On;
        if (isOn)
        {
            var visibleHeight = MathF.Min(_sizes.SizeOf(item), _sizes.VisibleHeightOf(item));
            feet.Y = MathF.Max(feet.Y, MathF.Min(visibleHeight + BookLayout.Margin / 2, baseThing.Feet.Y));
        }

        // A sleeper's head is on the right, and its face is turned to the viewer only if the body looks to the right.
        var isUnderBlanket = isOn && baseProp.Blanket > 0 && BookPoses.IsAsleep(item.Pose);
        var thing = Add(item, new ItemPlace(feet, baseThing.Depth + depth, LooksRight: offset.X <= 0 || isUnderBlanket));
        if (isOn && baseProp.Cover is { } cover && _props[item.Name].Size >= MinCoveredSize)
            AddCover(cover, thing);
        if (item.Relation == BookRelation.In || isUnderBlanket)
            AddFrontOf(baseThing, thing);
    }

    /// <summary>Draws the front of a container or of a bed again, over whoever or whatever is in it.</summary>
    private void AddFrontOf(BookThing container, BookThing content)
    {
        var front = container.Look with { Style = BookLookStyle.Front, HasShadow = false };
        _scene.Things.Add(container with { Look = front, Depth = content.Depth + DepthOffset.Cover, Motion = BookMotion.Still });
    }

    /// <summary>Hides the feet of somebody or something, as leaves do in a tree.</summary>
    private void AddCover(string cover, BookThing thing)
    {
        // The cover's width compared with the height of what it hides, and how far it reaches below the feet, as a share of its width.
        const float Width = 0.9f;
        const float DepthBelowFeet = 0.2f;
        var size = thing.Height * Width;
        var feet = thing.Feet + new Vector2(0, size * DepthBelowFeet);
        _scene.Things.Add(new BookThing(
            new BookLook(cover), null, thing.Page, feet, size / BookThing.FilledShare, size / 2, thing.Depth + DepthOffset.Cover, BookMotion.Still));
    }

    private BookThing Add(BookItem item, ItemPlace place)
    {
        var thing = _figures.Create(item, _page.Number, place);
        _scene.Add(item, thing);
        if (item.Thought == null)
            return thing;
        _scene.Things.Add(_figures.CreateThought(item, thing, SideOfThought(item, thing.Feet.X), _heights.InAir));
        return thing;
    }

    /// <summary>The side of a thinker on which the thought hangs: 1 for the right, -1 for the left.</summary>
    private int SideOfThought(BookItem item, float x) =>
        item.Facing != 0 && item.Pose != null ? item.Facing : BookLayout.TowardsMiddle(_page.Number, x);
}
