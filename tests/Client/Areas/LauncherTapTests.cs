using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

/// <summary>Compares the launchers that a child sees with those that a tap finds.</summary>
public sealed class LauncherTapTests : EndToEndTestBase
{
    /// <summary>The distance between the compared points of the screen, in pixels.</summary>
    private const int PixelStep = 16;

    /// <summary>The distance in metres up to which a launcher is large enough on the screen to be tapped.</summary>
    private const float TapMetres = 8;

    /// <summary>The number of visible points from which a launcher counts as visible. Smaller parts show between other launchers.</summary>
    private const int LeastVisiblePoints = 8;

    /// <summary>The places in front of a launcher from which a child taps it, relative to the launcher.</summary>
    private static readonly Vector3[] Places = [new(-2, 0, -1.5f), new(0, 0, -1.5f), new(2, 0, -1.5f)];

    [Theory]
    [InlineData(AreaNames.World)]
    [InlineData(AreaNames.FishingHole)]
    [InlineData(AreaNames.Observatory)]
    [InlineData(AreaNames.Formal_Garden)]
    [InlineData(AreaNames.Kitchen)]
    [InlineData(AreaNames.Bedroom)]
    public void TapOnEitherHalfOfALauncherFindsIt(AreaNames area)
    {
        World.GoTo(area);
        Here.StudentManager.ExitArea();
        var launchers = Here.ActivityLauncherManager.Launchers;
        Until(() => launchers.Count > 0 && launchers.TrueForAll(static launcher => launcher.IsInstatiated));
        var pictures = new LauncherPictures(launchers);
        var mistakes = new List<string>();
        foreach (var place in launchers.SelectMany(static launcher => Places.Select(place => launcher.Position + place)))
        {
            World.PlacePlayer(place);
            foreach (var seen in FindVisibleLaunchers(pictures))
                mistakes.AddRange(Halves(seen).Where(point => Tapped(point) != seen.Key).Select(point =>
                    $"From {place}, the {Name(seen.Key)} at {point} is {Name(Tapped(point))}"));
        }

        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));
    }

    private static string Name(Physical? physical) => physical?.SceneObjectName ?? "ground";

    private static Physical? Tapped(Vector2 point) => Child.Controller.GetRaycastResultAtMousePos(point).Physical;

    /// <summary>Returns the visible points that are nearest to the middle of a launcher's left half and of its right half.</summary>
    private static IEnumerable<Vector2> Halves(IEnumerable<Vector2> visible)
    {
        var min = visible.Aggregate(Vector2.Min);
        var size = visible.Aggregate(Vector2.Max) - min;
        return new[] { 0.25f, 0.75f }.Select(share => visible.MinBy(point => Vector2.Distance(point, min + size * new Vector2(share, 0.5f))));
    }

    /// <summary>Returns the launchers in view, each with the points of the screen at which it is visible.</summary>
    private static IEnumerable<IGrouping<ActivityLauncherPhysical, Vector2>> FindVisibleLaunchers(LauncherPictures pictures)
    {
        var screen = GameCamera.VirtualCameraRender.PixelArea;
        var points = new List<(ActivityLauncherPhysical Launcher, Vector2 Point)>();
        for (var x = 0; x < screen.Size.X; x += PixelStep)
        {
            for (var y = 0; y < screen.Size.Y; y += PixelStep)
            {
                var point = screen.Position + new Vector2(x, y);
                if (pictures.FindAt(point) is { } launcher && launcher.Position.Distance2D(Child.Position) < TapMetres)
                    points.Add((launcher, point));
            }
        }

        return points.GroupBy(static seen => seen.Launcher, static seen => seen.Point).Where(static seen => seen.Count() >= LeastVisiblePoints);
    }
}
