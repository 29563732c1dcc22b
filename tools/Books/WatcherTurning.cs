using System;
using System.Linq;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Turns everybody on a spread to what they watch, or what the text speaks of.</summary>
internal sealed class WatcherTurning(BookPropCatalog props, BookSpread spread, BookScene scene)
{
    public void Apply()
    {
        var gaze = new BookGaze(props, spread, scene.Placed);
        foreach (var (item, watcher) in scene.Placed)
        {
            var watched = item.Watched == null ? gaze.TargetOf(item, watcher) : WatchedBy(item, watcher);
            if (watched == null)
                continue;
            var facing = watched.Feet.X < watcher.Feet.X ? -1 : 1;
            var slope = SlopeTo(watcher, watched);
            var sizes = BookSizes.Of(props, spread, Math.Max(watcher.Page, 0));
            var look = Turned(watcher.Look, item, facing, slope);
            scene.Things[scene.Things.IndexOf(watcher)] = watcher with
            {
                Look = look,
                NextLook = watcher.NextLook == null ? null : Turned(watcher.NextLook, item, facing, slope),
                HeadOffset = facing * sizes.HeadOffsetOf(item, look.Turn),
            };
        }
    }

    /// <summary>The thing that somebody watches because the author says so; null for the reader.</summary>
    /// <exception cref="FormatException">It is not in the spread.</exception>
    private BookThing? WatchedBy(BookItem item, BookThing watcher)
    {
        if (item.Watched == BookGaze.Reader)
            return null;
        var candidates = scene.Placed.Where(placed => placed.Item.Name == item.Watched && placed.Item != item).Select(static placed => placed.Thing);
        return candidates.OrderByDescending(thing => thing.Page == watcher.Page).FirstOrDefault()
            ?? throw new FormatException($"{item.Name} watches {item.Watched}, which is not in the picture of \"{spread.BackdropOf(0)}\"");
    }

    /// <summary>The rise of the gaze from somebody's eyes to what is watched, compared with its length on the ground.</summary>
    private static float SlopeTo(BookThing watcher, BookThing watched)
    {
        // The height of the eyes, and the heights between which people look at a thing, as shares of the whole height.
        const float EyeHeight = 0.7f;
        const float UpperEnd = 0.75f;
        const float LowerEnd = 0.25f;
        var eyes = watcher.Feet.Y - EyeHeight * watcher.Height;
        var target = watched.HasFace
            ? watched.Feet.Y - EyeHeight * watched.Height
            : Math.Clamp(eyes, watched.Feet.Y - UpperEnd * watched.Height, watched.Feet.Y - LowerEnd * watched.Height);
        return (eyes - target) / MathF.Max(MathF.Abs(watched.Feet.X - watcher.Feet.X), 1);
    }

    /// <param name="facing">The side of what is watched: 1 for the right, -1 for the left.</param>
    private BookLook Turned(BookLook look, BookItem item, int facing, float slope)
    {
        if (look.Pose == null)
            return look with { IsMirrored = props.Drawn(item).Facing == -facing };
        // The arm that acts changes with the side. Whoever greets or listens raises the outer hand, so that it does not hide the face.
        var action = BookPoses.WithoutGaze(look.Pose);
        var rightHanded = action.TrimStart('~');
        var pose = facing == look.Facing ? action : BookPoses.Mirrored(action);
        if (BookPoses.UsesOuterHand(rightHanded) && !props.HoldsAboveHead(item))
            pose = facing < 0 ? BookPoses.Mirrored(rightHanded) : rightHanded;
        // A gaze that the author states, as in "Hold&LookDown", is better than one from the estimated height of the eyes.
        var writtenGaze = look.Pose[action.Length..];
        if (writtenGaze.Length > 0)
            pose += writtenGaze;
        else if (!BookPoses.HasHandAtHead(rightHanded))
            pose += BookPoses.GazeOf(rightHanded, slope);
        return look with { Facing = facing, Turn = TurnOf(item, rightHanded, BookPoses.BowsHead(pose)), Pose = pose };
    }

    private BookTurn TurnOf(BookItem item, string pose, bool bowsHead)
    {
        if (BookPoses.TurnsHead(pose))
            return BookTurn.Slight;
        var isAnimal = !props.IsPerson(item.Name);
        // Raised arms would hide a bowed face, and a frown would stick out beside a muzzle.
        var hidesFace = BookPoses.TurnsLess(pose, isHeadLow: bowsHead || isAnimal) || (bowsHead && BookPoses.HasArmsOut(pose));
        var sticksOut = isAnimal && BookPoses.IsUnhappy(pose);
        return hidesFace || sticksOut || props.HoldsAboveHead(item) ? BookTurn.Moderate : BookTurn.Watching;
    }
}
