using System;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Turns everybody on a spread to what they watch, or what the text speaks of.</summary>
internal sealed class WatcherTurning(BookPropCatalog props, BookSpread spread, BookScene scene)
{
    // The height of the eyes as a share of somebody's height, and that of the middle of a thing.
    private const float EyeHeight = 0.7f;
    private const float MiddleHeight = 0.5f;

    /// <summary>The slope of a gaze above which turning to something is not enough, and the head has to be raised or bowed.</summary>
    private const float MinSlope = 0.45f;

    public void Apply()
    {
        var gaze = new BookGaze(props, spread, scene.Placed);
        foreach (var (item, watcher) in scene.Placed)
        {
            var watched = item.Watched == null ? gaze.TargetOf(item, watcher) : WatchedBy(item, watcher);
            if (watched == null)
                continue;
            var facing = watched.Feet.X < watcher.Feet.X ? -1 : 1;
            var sizes = BookSizes.Of(props, spread, Math.Max(watcher.Page, 0));
            scene.Things[scene.Things.IndexOf(watcher)] = watcher with
            {
                Look = Turned(watcher.Look, item, facing, HeightSeenBy(watcher, watched)),
                NextLook = watcher.NextLook == null ? null : Turned(watcher.NextLook, item, facing, HeightSeenBy(watcher, watched)),
                HeadOffset = facing * sizes.HeadOffsetOf(item, BookTurn.Watching),
            };
        }
    }

    /// <summary>What somebody watches because the author says so; null for the reader.</summary>
    /// <exception cref="FormatException">It is not in the spread.</exception>
    private BookThing? WatchedBy(BookItem item, BookThing watcher)
    {
        if (item.Watched == BookGaze.Reader)
            return null;
        var candidates = scene.Placed.Where(placed => placed.Item.Name == item.Watched && placed.Item != item).Select(static placed => placed.Thing);
        return candidates.OrderByDescending(thing => thing.Page == watcher.Page).FirstOrDefault()
            ?? throw new FormatException($"{item.Name} watches {item.Watched}, which is not in the picture of \"{spread.BackdropOf(0)}\"");
    }

    /// <summary>Whether somebody has to raise (1) or bow (-1) the head to look at something.</summary>
    private static int HeightSeenBy(BookThing watcher, BookThing watched)
    {
        var watchedHeight = watched.HasFace ? EyeHeight : MiddleHeight;
        var rise = watcher.Feet.Y - EyeHeight * watcher.Height - (watched.Feet.Y - watchedHeight * watched.Height);
        var distance = MathF.Abs(watched.Feet.X - watcher.Feet.X);
        return MathF.Abs(rise) > MinSlope * distance ? MathF.Sign(rise) : 0;
    }

    /// <param name="facing">The side of what is watched: 1 for the right, -1 for the left.</param>
    /// <param name="height">Whether it is above (1) or below (-1) the watcher.</param>
    private BookLook Turned(BookLook look, BookItem item, int facing, int height)
    {
        if (look.Pose == null)
            return look with { IsMirrored = props.Drawn(item).Facing == -facing };
        // The arm that acts changes with the side. Whoever greets somebody raises the outer hand, so that it does not hide the face.
        var action = BookPoses.WithoutGaze(look.Pose);
        var rightHanded = action.TrimStart('~');
        var pose = facing == look.Facing ? action : BookPoses.Mirrored(action);
        if (BookPoses.IsGreeting(rightHanded) && !props.HoldsAboveHead(item))
            pose = facing < 0 ? BookPoses.Mirrored(rightHanded) : rightHanded;
        if (!props.IsPerson(item.Name) || BookPoses.HasHandAtHead(rightHanded))
            height = 0;
        var turn = TurnOf(item, rightHanded, isHeadLow: height < 0 || !props.IsPerson(item.Name));
        return look with { Facing = facing, Turn = turn, Pose = height == 0 ? pose : BookPoses.WithHead(pose, height) };
    }

    private BookTurn TurnOf(BookItem item, string pose, bool isHeadLow)
    {
        if (BookPoses.TurnsHead(pose))
            return BookTurn.Slight;
        return BookPoses.TurnsLess(pose, isHeadLow) || props.HoldsAboveHead(item) ? BookTurn.Company : BookTurn.Watching;
    }
}
