using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using SkiaSharp;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Calculates the position and size of everything on a spread. All lengths are in pixels, from the upper left.</summary>
internal sealed class BookLayout
{
    public const int Width = 1152;
    public const int Height = 576;

    /// <summary>The width of the gap between the pictures of a divided spread.</summary>
    public const int Gap = 16;

    /// <summary>Large things stand behind the others, a little nearer to the horizon.</summary>
    public const float LargeThingOffset = 34;

    /// <summary>The distance of people from the front of the counter behind which they stand.</summary>
    public const float CounterDepth = 50;

    /// <summary>The free space at the edges of a page.</summary>
    public const float Margin = 20;

    // The heights at which things stand.
    private const float Ground = 512;
    private const float Horizon = 396;
    private const float MiddleFeet = 350;
    private const float HighFeet = 190;

    /// <summary>The greatest height, in the percent that authors write, at which things still stand on the ground, as on the far bank of a lake.</summary>
    private const float HorizonPercent = 45;

    /// <summary>The part of the spread's width that a cover shows, since a cover is higher than a spread.</summary>
    private const float CoverWidth = 846;

    /// <summary>The height at which high things are placed on a cover, below its title.</summary>
    private const float CoverHighFeet = 315;

    /// <summary>The upper end of the sun or the moon on a cover, directly below its title.</summary>
    private const float CoverSkyTop = 130;

    /// <summary>The distance of the upper end of things near the viewer from that of the picture.</summary>
    private const float CloseTop = 118;

    // The same distance for children and adults with a hat. With a larger one, the lower edge would cut off their mouths.
    private const float CloseHatTop = 90;
    private const float CloseAdultHatTop = 64;

    // The least part of a person and of a thing near the viewer that the lower edge of the picture cuts off.
    private const float CloseHidden = 0.2f;
    private const float CloseThingHidden = 0.12f;

    /// <summary>Adults stand a little behind the children.</summary>
    private const float AdultOffset = 14;

    /// <summary>The greatest distance between neighbours of which one is a thing. People stand close together.</summary>
    private const float MaxGap = 26;

    /// <summary>The distance by which every second person in a row stands behind the others.</summary>
    private const float RowOffset = 16;

    /// <summary>The place of people behind a counter, and of the things on it, as shares of its size from its middle.</summary>
    private const float PersonAtCounter = -0.24f;
    private const float ThingOnCounter = 0.22f;

    // The angles by which people turn, in degrees: alone, and to somebody or something beside them.
    private const float DefaultYaw = 18;
    private const float CompanyYaw = 28;

    /// <summary>The angle by which people turn who look to the left or right, in degrees.</summary>
    private const float SidewaysYaw = 55;

    /// <summary>The angle by which people and animals turn to what they watch, in degrees.</summary>
    private const float WatchingYaw = 44;

    // The distances of the heads of animals that are not posed from their middles, as shares of their size.
    private const float HeadOffset = 0.25f;
    private const float UprightHeadOffset = 0.08f;

    /// <summary>The distance of the head of a posed animal on four legs from its middle if it stood sideways, as a share of its size.</summary>
    private const float PosedHeadOffset = 0.35f;

    // The distances within a group of equal things, as shares of their size.
    private const float ColumnStep = 1.06f;
    private const float RowStep = 0.72f;

    /// <summary>The distance by which every second thing in the air is higher than its neighbours, as a share of its size.</summary>
    private const float FlightStep = 0.28f;

    // The distances between things that are on or under, in, and behind the same other one, as shares of their size.
    private const float StepOnOrUnder = 0.9f;
    private const float StepInContainer = 0.6f;
    private const float StepBehindBack = 0.8f;

    /// <summary>The least size of what leaves hide the feet of. An apple hangs in front of them.</summary>
    private const float MinCoveredSize = 0.28f;

    /// <summary>The part of a thing that is hidden by the container that it is in.</summary>
    private const float HiddenInContainer = 0.4f;

    /// <summary>The height of the floor of a boat, as a share of its size.</summary>
    private const float BoatFloor = 0.13f;

    /// <summary>The part of a thing that is hidden when it looks over the back of another one.</summary>
    private const float HiddenBehindBack = 0.45f;

    private readonly BookPropCatalog _props;
    private readonly List<BookThing> _things = [];
    private readonly List<(BookItem Item, BookThing Thing)> _placed = [];

    private float _highFeet;
    private BookSizes _sizes;

    /// <summary>The backdrop of the page whose items are being placed.</summary>
    private BookStage _stage = BookStage.Default;

    private BookLayout(BookPropCatalog props, BookSizes sizes)
    {
        _props = props;
        _sizes = sizes;
    }

    /// <summary>The things of a spread, ordered from back to front.</summary>
    public static List<BookThing> Of(BookPropCatalog props, BookSpread spread)
    {
        var isCover = spread.Pages.Count == 0;
        var layout = new BookLayout(props, BookSizes.Of(props, spread, 0))
        {
            _highFeet = isCover ? CoverHighFeet : HighFeet,
            _stage = props.StageOf(spread.BackdropOf(0)),
        };
        var whole = new PageArea(-1, isCover ? (Width - CoverWidth) / 2 : 0, isCover ? CoverWidth : Width, HasOwnPicture: true);
        layout.Place(spread.Items, whole);
        var pages = spread.Pages.Select((_, number) => new PageArea(number, number * Width / 2f, Width / 2f, spread.IsDivided)).ToList();
        foreach (var page in pages)
        {
            layout._sizes = BookSizes.Of(props, spread, page.Number);
            layout._stage = props.StageOf(spread.BackdropOf(page.Number));
            layout.Place(spread.Pages[page.Number].Items, page);
        }

        // One foreground is enough for a spread.
        var pictures = spread.IsDivided ? pages : [whole];
        foreach (var picture in pictures)
        {
            if (layout.AddFront(props.StageOf(spread.BackdropOf(Math.Max(picture.Number, 0))), picture))
                break;
        }

        layout.TurnToWatched(spread);
        List<BookThing> things = [.. layout._things.OrderBy(static thing => thing.Depth)];
        OpenMouths(props, spread, things);
        return things;
    }

    /// <summary>The area that an enlarged backdrop covers.</summary>
    /// <param name="width">The width of the backdrop before it is enlarged.</param>
    /// <param name="middle">The middle of the picture, which stays in its place.</param>
    public static SKRect BackdropArea(float width, float middle, float zoom) =>
        new(middle * (1 - zoom), Ground * (1 - zoom), middle + (width - middle) * zoom, Ground + (Height - Ground) * zoom);

    /// <summary>Turns everybody to what they watch, or what the text speaks of. People also raise or bow the head.</summary>
    private void TurnToWatched(BookSpread spread)
    {
        var gaze = new BookGaze(_props, spread, _placed);
        foreach (var (item, watcher) in _placed)
        {
            var watched = item.Watched == null ? gaze.TargetOf(item, watcher) : WatchedBy(item, watcher, spread);
            if (watched == null)
                continue;
            var facing = watched.Feet.X < watcher.Feet.X ? -1 : 1;
            _things[_things.IndexOf(watcher)] = watcher with
            {
                Look = Turned(watcher.Look),
                NextLook = watcher.NextLook == null ? null : Turned(watcher.NextLook),
                HeadOffset = facing * HeadOffsetOf(item, _props.Drawn(item), WatchingYaw),
            };

            BookLook Turned(BookLook look)
            {
                if (look.Pose == null)
                    return look with { IsMirrored = _props.Drawn(item).Facing == -facing };
                // The arm that acts changes with the side. Whoever greets somebody raises the outer hand, so that it does not hide the face.
                var action = BookPoses.WithoutGaze(look.Pose);
                var rightHanded = action.TrimStart('~');
                var pose = facing == MathF.Sign(-look.Yaw) ? action : BookPoses.Mirrored(action);
                if (BookPoses.IsGreeting(rightHanded) && !HoldsUmbrella(item))
                    pose = facing < 0 ? BookPoses.Mirrored(rightHanded) : rightHanded;
                var height = _props.IsPerson(item.Name) && !BookPoses.HasHandAtHead(rightHanded) ? HeightSeenBy(watcher, watched) : 0;
                var yaw = WatchingYawOf(item, rightHanded, isHeadLow: height < 0 || !_props.IsPerson(item.Name));
                return look with { Yaw = -facing * yaw, Pose = height == 0 ? pose : BookPoses.WithHead(pose, height) };
            }
        }
    }

    /// <summary>The angle by which somebody turns to what is watched, in degrees.</summary>
    private float WatchingYawOf(BookItem item, string pose, bool isHeadLow)
    {
        if (BookPoses.TurnsHead(pose))
            return DefaultYaw;
        return BookPoses.TurnsLess(pose, isHeadLow) || HoldsUmbrella(item) ? CompanyYaw : WatchingYaw;
    }

    /// <summary>What somebody watches because the author says so; null for the reader.</summary>
    /// <exception cref="FormatException">It is not in the spread.</exception>
    private BookThing? WatchedBy(BookItem item, BookThing watcher, BookSpread spread)
    {
        if (item.Watched == BookGaze.Reader)
            return null;
        var candidates = _placed.Where(placed => placed.Item.Name == item.Watched && placed.Item != item).Select(static placed => placed.Thing);
        return candidates.OrderByDescending(thing => thing.Page == watcher.Page).FirstOrDefault()
            ?? throw new FormatException($"{item.Name} watches {item.Watched}, which is not in the picture of \"{spread.BackdropOf(0)}\"");
    }

    /// <summary>Whether somebody has to raise (1) or bow (-1) the head to look at something.</summary>
    private static int HeightSeenBy(BookThing watcher, BookThing watched)
    {
        // The height of the eyes as a share of the watcher's, and the slope above which turning to it is not enough.
        const float EyeHeight = 0.7f;
        const float MinSlope = 0.45f;
        var watchedHeight = watched.HasFace ? EyeHeight : 0.5f;
        var rise = watcher.Feet.Y - EyeHeight * watcher.Height - (watched.Feet.Y - watchedHeight * watched.Height);
        var distance = MathF.Abs(watched.Feet.X - watcher.Feet.X);
        return MathF.Abs(rise) > MinSlope * distance ? MathF.Sign(rise) : 0;
    }

    /// <summary>Opens the mouths of everybody who speaks in a bubble or in the text.</summary>
    private static void OpenMouths(BookPropCatalog props, BookSpread spread, List<BookThing> things)
    {
        var finder = new BookSpeakers(props);
        foreach (var (side, page) in spread.Pages.Index())
        {
            var speakers = page.Bubbles.Select(bubble => finder.Find(bubble, things, side)).OfType<BookThing>()
                .Concat(things.Where(thing => thing.Page == side && BookSpeakers.IsSaid(page, thing)));
            foreach (var speaker in speakers.Distinct().ToList())
                things[things.IndexOf(speaker)] = speaker with { Look = props.Speaking(speaker.Look), NextLook = props.Speaking(speaker.NextLook) };
        }
    }

    /// <summary>Whether an item is placed by itself, and not in, on, under or behind another one.</summary>
    private static bool IsFree(BookItem item) => item.Relation == BookRelation.None;

    /// <summary>Places the items of a page or of the whole spread.</summary>
    private void Place(IReadOnlyList<BookItem> items, PageArea page)
    {
        var all = WithBases(items);
        var free = all.FindAll(IsFree);
        var counter = free.Find(item => _props[item.Name].IsCounter && item.Level == BookLevel.Ground);
        var behindCounter = counter == null ? [] : free.FindAll(item => _props.IsPerson(item.Name) && item is { X: null, Level: BookLevel.Ground });
        free.RemoveAll(behindCounter.Contains);
        var middles = MiddlesOf(free, page);
        var peopleInRow = 0;
        foreach (var item in free)
        {
            var isSetBack = item.Pose != null && item is { Level: BookLevel.Ground, Y: null } && peopleInRow++ % 2 == 1;
            var hasCompany = free.Exists(other => other != item && other.Pose != null);
            PlaceFree(item, page.Number, middles[item], isSetBack ? RowOffset : 0, LooksRight(item, middles, page), hasCompany, free.Count > 1);
        }

        foreach (var (index, item) in behindCounter.Index())
            PlaceBehind(counter!, item, page.Number, index, behindCounter.Count);
        foreach (var item in all.Where(static item => !IsFree(item)))
            PlaceRelated(item, page.Number, behindCounter.Count == 1 && item.Base == counter!.Name ? ThingOnCounter : 0);
    }

    /// <summary>The middles of all items that are placed by themselves.</summary>
    private Dictionary<BookItem, float> MiddlesOf(List<BookItem> items, PageArea page)
    {
        var row = items.FindAll(static item => item.X == null);
        var middles = row.Zip(MiddlesInRow(row, page)).ToDictionary();
        foreach (var item in items.Where(static item => item.X != null))
            middles[item] = page.Left + item.X!.Value / 100 * page.Width;
        return middles;
    }

    /// <summary>Whether an item looks to the right: at its neighbour or, if it is alone, at the other page.</summary>
    private bool LooksRight(BookItem item, Dictionary<BookItem, float> middles, PageArea page)
    {
        // Lonely items up to here look to the right, as a share of the picture's width.
        const float MaxLookingRight = 0.55f;
        if (_props[item.Name].IsVehicle)
            return true;
        var others = middles.Keys.Where(other => other != item);
        if (BookPoses.LooksUp(item.Pose))
            others = others.Where(IsAbove);
        else if (item.Pose == null && item.Level == BookLevel.Ground)
            others = others.Where(static other => !IsAbove(other));
        if (others.MinBy(other => MathF.Abs(middles[other] - middles[item])) is { } neighbour)
            return middles[neighbour] > middles[item];
        return page.HasOwnPicture ? middles[item] < page.Left + page.Width * MaxLookingRight : page.Number == 0;

        static bool IsAbove(BookItem other) => other.Level is BookLevel.Middle or BookLevel.High;
    }

    /// <summary>The middles of items that stand side by side. People stand close together, and many items overlap.</summary>
    private List<float> MiddlesInRow(List<BookItem> row, PageArea page)
    {
        var left = page.Left;
        var width = page.Width;
        var isAtLeftEdge = page.HasOwnPicture || page.Number == 0;
        var widths = row.ConvertAll(_sizes.WidthOf);
        var gaps = row.Skip(1).Zip(row, static (item, previous) => item.Pose != null && previous.Pose != null ? 0 : MaxGap).ToList();
        var spare = width - 2 * Margin - widths.Sum();
        var squeeze = MathF.Max(gaps.Sum() - spare, 0) / Math.Max(gaps.Count, 1);
        var x = left + (width - widths.Sum() - gaps.Sum() + squeeze * gaps.Count) / 2;
        var middles = new List<float>();
        foreach (var (index, itemWidth) in widths.Index())
        {
            var half = itemWidth / 2;
            var reach = _sizes.ReachOf(row[index]);
            var leftReach = isAtLeftEdge ? _sizes.LeftReachOf(row[index]) : reach;
            // A tail at the edge moves the neighbours, too, so that nobody hides them.
            x += MathF.Max(left + leftReach - MathF.Max(x + half, left + reach), 0);
            middles.Add(2 * reach < width ? Math.Clamp(x + half, left + reach, left + width - reach) : left + width / 2);
            x += itemWidth + (index < gaps.Count ? gaps[index] - squeeze : 0);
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

    /// <summary>The height of an item compared with its longer side. Large things in the air, such as a rainbow, are wide.</summary>
    private float HeightShareOf(BookItem item) => item.Pose == null && _props[item.Name].Tilt == 0 ? 0.7f : 1;

    /// <summary>The height of the lane on which an item drives, in pixels; null if it does not drive on a road.</summary>
    private float? LaneOf(BookItem item) =>
        _stage.Road is { } percent && item.Pose == null && _props[item.Name] is { IsVehicle: true, IsFlat: false }
            ? Ground - (Ground - Height * (1 - percent / 100)) * _sizes.Zoom
            : null;

    private float CloseFeetOf(BookItem item)
    {
        var hatTop = _props.IsAdult(item.Name) ? CloseAdultHatTop : CloseHatTop;
        var top = item.Worn.Count > 0 ? hatTop : CloseTop;
        var hiddenShare = item.Pose != null ? CloseHidden : CloseThingHidden;
        return MathF.Max(top + _sizes.VisibleHeightOf(item) - _sizes.HairHeightOf(item), Height + hiddenShare * _sizes.SizeOf(item));
    }

    private float FeetOf(BookItem item)
    {
        if (item.Y is { } percent)
            return Height * (1 - percent / 100);
        return item.Level switch
        {
            BookLevel.Far => Horizon,
            BookLevel.Close => CloseFeetOf(item),
            BookLevel.Middle => MathF.Max(MiddleFeet, _sizes.SizeOf(item) * HeightShareOf(item) + Margin),
            BookLevel.High when _props[item.Name].IsInSky => FeetInSky(item),
            BookLevel.High => MathF.Max(_highFeet, _sizes.SizeOf(item) + Margin),
            _ when LaneOf(item) is { } lane => lane,
            _ when item.Pose != null => _props.IsAdult(item.Name) ? Ground - AdultOffset : Ground,
            _ => _sizes.IsLarge(item) ? Ground - LargeThingOffset : Ground,
        };
    }

    /// <summary>The lower end of the sun, the moon or a cloud, which stays as far as possible above the hills of the backdrop.</summary>
    private float FeetInSky(BookItem item)
    {
        var height = _sizes.VisibleHeightOf(item);
        if (_highFeet == CoverHighFeet)
            return MathF.Min(CoverHighFeet, CoverSkyTop + height);
        // A group grows upwards from its lowest row.
        return item.Count > 1 ? MathF.Max(_highFeet, height + Margin) : height + Margin / 2;
    }

    /// <param name="setBack">The distance by which the item stands behind its place.</param>
    private void PlaceFree(BookItem item, int page, float x, float setBack, bool looksRight, bool hasCompany, bool hasNeighbour)
    {
        var feet = FeetOf(item) - setBack;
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

            var position = new Vector2(x + place * size * ColumnStep, feet - height);
            var depth = _props[item.Name].IsOnFloor ? MathF.Min(position.Y, Horizon + 1) : position.Y;
            Add(item, page, position, _sizes.PictureSizeOf(item), looksRight, depth, hasCompany, hasNeighbour);
        }
    }

    /// <summary>Places a person behind a counter, to the left of the things on it, or several people side by side.</summary>
    private void PlaceBehind(BookItem counter, BookItem person, int page, int index, int count)
    {
        var counterThing = _placed.FindLast(placed => placed.Item == counter).Thing;
        var share = count == 1 ? PersonAtCounter : (index + 0.5f) / count - 0.5f;
        var feet = counterThing.Feet + new Vector2(share * _sizes.SizeOf(counter), -CounterDepth * _sizes.Zoom);
        Add(person, page, feet, _sizes.PictureSizeOf(person), looksRight: share < 0, counterThing.Depth - 0.3f);
    }

    /// <summary>Adds the foreground of a picture in a lower corner.</summary>
    /// <returns>Whether a corner is free.</returns>
    private bool AddFront(BookStage stage, PageArea page)
    {
        // The size of the thing, the part of it that the picture shows, and the free width that it needs.
        const float Size = 380;
        const float VisibleHeight = 95;
        const float FreeWidth = 180;
        if (stage.Front == null)
            return false;
        var left = page.Left;
        var right = left + page.Width;
        var things = _things.Where(thing => page.Number < 0 || thing.Page == page.Number).Where(static thing => thing.Feet.Y > Horizon).ToList();
        var roomOnLeft = things.Select(thing => thing.Feet.X - thing.Size * BookThing.FilledShare / 2 - left).DefaultIfEmpty(page.Width).Min();
        var roomOnRight = things.Select(thing => right - thing.Feet.X - thing.Size * BookThing.FilledShare / 2).DefaultIfEmpty(page.Width).Min();
        if (MathF.Max(roomOnLeft, roomOnRight) < FreeWidth)
            return false;
        var isLeft = roomOnLeft >= roomOnRight;
        var x = isLeft ? left + Margin : right - Margin;
        var look = new BookLook(stage.Front, null, 0, IsMirrored: isLeft, null, "", HasShadow: false, BookLookPart.Blurred);
        var feet = new Vector2(x, Height + Size * 0.6f - VisibleHeight);
        _things.Add(new BookThing(look, null, page.Number, feet, Size, Size * BookThing.FilledShare, 2 * Height, BookMotion.Still));
        return true;
    }

    /// <summary>Places an item in, on, under or behind another one.</summary>
    /// <param name="defaultX">The item's place if the author states none, as a share of the other one's size from its middle.</param>
    private void PlaceRelated(BookItem item, int page, float defaultX)
    {
        var (baseItem, baseThing) = _placed.FindLast(placed => placed.Item.Name == item.Base);
        var (offset, depth) = OffsetOf(item, page, baseItem, baseThing);
        if (item.X is { } percent)
            offset.X = (percent - 50) / 100 * _sizes.SizeOf(baseItem);
        else
            offset.X += defaultX * _sizes.SizeOf(baseItem);
        if (item.Y is { } height)
            offset.Y = -height / 100 * _sizes.SizeOf(baseItem);
        var feet = baseThing.Feet + offset;
        if (item.Relation == BookRelation.On)
            feet.Y = MathF.Max(feet.Y, MathF.Min(_sizes.SizeOf(item) + Margin / 2, baseThing.Feet.Y));
        Add(item, page, feet, _sizes.PictureSizeOf(item), looksRight: offset.X <= 0, baseThing.Depth + depth);
        if (item.Relation == BookRelation.On && _props[baseItem.Name].Cover is { } cover && _props[item.Name].Size >= MinCoveredSize)
            AddCover(cover, _placed[^1].Thing);
        var isUnderBlanket = item.Relation == BookRelation.On && _props[baseItem.Name].Blanket > 0 && BookPoses.IsAsleep(item.Pose);
        if (item.Relation != BookRelation.In && !isUnderBlanket)
            return;
        // The front of the container or of the bed is drawn again, over the item.
        var front = baseThing.Look with { Part = BookLookPart.Front, HasShadow = false };
        _things.Add(baseThing with { Look = front, Depth = baseThing.Depth + depth + 0.05f, Motion = BookMotion.Still });
    }

    /// <summary>Hides the feet of somebody or something, as leaves do in a tree.</summary>
    private void AddCover(string cover, BookThing thing)
    {
        // The cover's width compared with the height of what it hides, and how far it reaches below the feet, as a share of its width.
        const float Width = 0.9f;
        const float DepthBelowFeet = 0.2f;
        var size = thing.Height * Width;
        var look = new BookLook(cover, null, 0, IsMirrored: false, null, "", HasShadow: false, BookLookPart.Whole);
        var feet = thing.Feet + new Vector2(0, size * DepthBelowFeet);
        _things.Add(new BookThing(look, null, thing.Page, feet, size / BookThing.FilledShare, size / 2, thing.Depth + 0.05f, BookMotion.Still));
    }

    /// <summary>The offset of an item's feet from those of the thing that it refers to, and how much nearer to the viewer it is.</summary>
    private (Vector2 Feet, float Depth) OffsetOf(BookItem item, int page, BookItem baseItem, BookThing baseThing)
    {
        var prop = _props[item.Base!];
        var baseSize = _sizes.SizeOf(baseItem);
        var size = _sizes.SizeOf(item);
        // The hull of a boat rises towards its ends, and would show the feet of those who sit there.
        var floor = prop.IsVehicle ? BoatFloor * baseSize : 0;
        // Items with the same place stand side by side.
        var others = _placed.Count(placed => placed.Thing.Page == page && placed.Item.Base == item.Base && placed.Item.Relation == item.Relation);
        return item.Relation switch
        {
            BookRelation.On => (new Vector2(others * size * StepOnOrUnder, -baseSize * prop.Top), 0.5f),
            BookRelation.In => (new Vector2(others * size * StepInContainer, -MathF.Max(baseSize * prop.Front - size * HiddenInContainer, floor)), 0.4f),
            BookRelation.Under => (new Vector2(others * size * StepOnOrUnder, -2), 0.6f),
            _ when prop.Back > 0 => (new Vector2(others * size * StepBehindBack, -MathF.Max(baseSize * prop.Back - size * HiddenBehindBack, 8)), -0.5f),
            _ => (new Vector2(baseSize * prop.Side * TowardsMiddle(baseThing), -10), -0.5f),
        };
    }

    /// <param name="hasCompany">Whether a person or animal stands beside the item.</param>
    /// <param name="hasNeighbour">Whether anybody or anything stands beside the item.</param>
    private void Add(BookItem item, int page, Vector2 feet, float size, bool looksRight, float depth, bool hasCompany = false,
        bool hasNeighbour = false)
    {
        var defaultFacing = looksRight ? 1 : -1;
        var facing = item.Facing != 0 ? item.Facing : defaultFacing;
        var drawn = _props.Drawn(item);
        var pictureFacing = drawn.Facing;
        var isMirrored = item.Pose == null && pictureFacing != 0 && pictureFacing != facing;
        var yaw = -facing * YawOf(item, hasCompany, hasNeighbour);
        // People who greet somebody beside them raise the outer hand, so that it hides nobody. But an umbrella is held over others.
        var usesOuterHand = hasCompany && !HoldsUmbrella(item) && BookPoses.IsGreeting(item.Pose);
        var usesLeftHand = usesOuterHand ? facing < 0 : facing > 0;
        var hasShadow = HasShadow(item);
        var nextLook = item.NextPose == null ? null : Look(item.NextPose);
        var height = _sizes.VisibleHeightOf(item);
        var headOffset = HeadOffsetOf(item, drawn, yaw) * facing;
        var thing = new BookThing(Look(item.Pose), nextLook, page, feet, size, height, depth, item.Motion, _props.HasFace(item), headOffset);
        _things.Add(thing);
        _placed.Add((item, thing));
        if (item.Thought != null)
            AddThought(item, thing);

        BookLook Look(string? pose)
        {
            var shown = BookPoses.Complete(usesLeftHand ? BookPoses.WithLeftHand(pose) : pose, _props.IsAdult(item.Name));
            return BookLook.Of(item, shown, yaw, isMirrored, hasShadow) with
            {
                Drawn = drawn.Name == item.Name ? null : drawn.Name,
                IsAfloat = drawn.Draught > 0 && !_stage.IsUnderWater,
            };
        }
    }

    private bool HoldsUmbrella(BookItem item) => item.Held != null && _props[item.Held].IsHeldAboveHead;

    /// <summary>The distance of an animal's head from its middle in the direction in which it looks.</summary>
    private float HeadOffsetOf(BookItem item, BookProp drawn, float yaw)
    {
        var size = _sizes.SizeOf(item);
        if (item.Pose != null && !BookPoses.IsStretchedOut(item.Pose))
            return drawn.IsFourLegged && BookPoses.IsStanding(item.Pose) ? size * PosedHeadOffset * MathF.Sin(MathF.Abs(yaw) * MathF.PI / 180) : 0;
        return drawn.Facing == 0 ? 0 : size * (drawn.IsUpright ? UprightHeadOffset : HeadOffset);
    }

    /// <summary>The angle by which an item turns to the side that it looks to, in degrees. Whoever points at the reader faces the reader.</summary>
    private float YawOf(BookItem item, bool hasCompany, bool hasNeighbour)
    {
        if (item.Facing != 0 && item.Pose != null)
            return BookPoses.TurnsLess(item.Pose, !_props.IsPerson(item.Name)) ? CompanyYaw : SidewaysYaw;
        if (item.Facing != 0 || item.Pose is null or "PointFront")
            return 0;
        if (hasNeighbour && BookPoses.LooksAtThing(item.Pose))
            return WatchingYaw;
        return hasCompany ? CompanyYaw : DefaultYaw;
    }

    /// <summary>Whether an item stands on the ground.</summary>
    private bool HasShadow(BookItem item)
    {
        if (item.Relation is BookRelation.On or BookRelation.In || item.Level is BookLevel.Middle or BookLevel.High or BookLevel.Close)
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

        // The place of the bubble beside the thinker's head, as shares of the thinker's size from the feet.
        const float SideOffset = 0.62f;
        const float HeightOffset = 0.92f;
        var side = item.Facing != 0 && item.Pose != null ? item.Facing : TowardsMiddle(thinker);
        var feet = new Vector2(thinker.Feet.X + side * SideOffset * _sizes.SizeOf(item), thinker.Feet.Y - _sizes.SizeOf(item) * HeightOffset);
        feet.Y = MathF.Max(feet.Y, _highFeet);
        var (left, right) = thinker.Page < 0 ? (0f, Width) : (thinker.Page * Width / 2f, (thinker.Page + 1) * Width / 2f);
        feet.X = Math.Clamp(feet.X, left + BubbleSize / 2, right - BubbleSize / 2);
        var look = new BookLook(item.Thought!, null, 0, side < 0, null, "", HasShadow: false, BookLookPart.Thought);
        _things.Add(new BookThing(look, null, thinker.Page, feet, BubbleSize, BubbleSize, thinker.Depth + 0.7f, BookMotion.Appear));
    }

    /// <summary>The part of a spread that a page covers.</summary>
    /// <param name="Number">The number of the page: 0 or 1, or -1 for the whole spread.</param>
    private sealed record PageArea(int Number, float Left, float Width, bool HasOwnPicture);
}
