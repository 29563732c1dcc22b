using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Areas.Triggers;
using Client.NPCs;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

/// <summary>
/// Checks who takes the taps on all trails of an area, which are those from each goal to every other one. If a test fails, move or change what stands beside
/// the trail.
/// </summary>
public sealed class TrailTapTests : EndToEndTestBase
{
    /// <summary>A crumb this near to a launcher in front of it is half hidden, so a tap there may mean the launcher.</summary>
    private const float HalfHiddenPixels = 12;

    /// <summary>The size in metres of the squares into which the area is divided. The child looks at the trails once from each square on them.</summary>
    private const float SquareMetres = 3;

    /// <summary>The number of crumbs that can be in view on one side of the child.</summary>
    private const int CrumbsInView = 20;

    /// <summary>The distance from which the child is put at a place instead of walking there.</summary>
    private const float JumpMetres = 8;

    /// <summary>The heights of a dot and of a letter above the ground, in metres.</summary>
    private static readonly float[] Heights = [0.2f, 0.3f];

    private static readonly Vector2[] Sides = [new(0, 0), new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    public static TheoryData<AreaNames> TrailAreas => [.. Enum.GetValues<AreaNames>().Where(BreadCrumbs.IsTrailArea)];

    [Theory]
    [MemberData(nameof(TrailAreas))]
    public void TapOnTheTrailLeadsToNoOtherAreaOrGame(AreaNames area)
    {
        World.GoTo(area);
        Here.StudentManager.ExitArea();
        var launchers = Here.ActivityLauncherManager.Launchers;
        Until(() => launchers.Count > 0 && launchers.TrueForAll(static launcher => launcher.IsInstatiated));
        var pictures = new LauncherPictures(launchers);
        var mistakes = new List<string>();
        var views = FindViews(FindGoals());
        while (views.Count > 0)
        {
            var (place, crumbs) = views.MinBy(static view => view.Place.Distance2D(Child.Position));
            views.RemoveAll(view => view.Place == place);
            GoTo(place);
            foreach (var (crumb, goal) in crumbs)
            {
                if (FindWrongTaker(crumb, goal, pictures) is { } taker)
                    mistakes.Add($"From {Child.Position:0.0}, the crumb at {crumb:0.0} is {taker.SceneObjectName} at {taker.Position:0.0}");
            }
        }

        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));
    }

    /// <summary>Returns the launchers, the friends who can tell a story, and the doorways, each with the place to which the trail leads.</summary>
    private static List<(Vector3 Place, Physical Target)> FindGoals()
    {
        var goals = Here.ActivityLauncherManager.Launchers.ConvertAll(static launcher => (launcher.Position, (Physical)launcher));
        goals.AddRange(Here.NPCManager.NPCs.Select(static npc =>
            (NPCConfigurationsFactory.CreateSingle(npc.Key)!.Location.PlayerPosition!.Position, (Physical)npc.Value.Actor)));
        goals.AddRange(Here.GetDependants().OfType<DoorwayTrigger>().Select(static door => (door.InteractionPoint, (Physical)door)));
        return goals.ConvertAll(static goal => (OnGround(goal.Item1), goal.Item2));
    }

    private static Vector3 OnGround(Vector3 place) => Navigation.NearestPoint(place, 10, Child.Controller.Agent.AreaMask, out var ground) ? ground : place;

    /// <summary>Returns places on the trails, with the crumbs that are ahead of the child there.</summary>
    private static List<(Vector3 Place, HashSet<(Vector3 Crumb, Physical Goal)> Crumbs)> FindViews(List<(Vector3 Place, Physical Target)> goals)
    {
        var views = new Dictionary<Vector2, (Vector3 Place, HashSet<(Vector3 Crumb, Physical Goal)> Crumbs)>();
        var path = new NavPath();
        foreach (var (start, _) in goals)
        {
            foreach (var (end, target) in goals)
            {
                if (start == end || !Navigation.FindPath(start, end, BreadCrumbs.Instance!.AreaMask, path))
                    continue;
                var points = BreadCrumbs.PointsAlong(path.Corners, []);
                for (var i = points.Count - 1; i > 0; i--)
                {
                    var square = Vector2.Round(new Vector2(points[i].X, points[i].Z) / SquareMetres);
                    if (!views.TryGetValue(square, out var view))
                        views.Add(square, view = (points[i], []));
                    foreach (var crumb in points.Take(i).Skip(i - CrumbsInView))
                        view.Crumbs.Add((crumb, target));
                }
            }
        }

        return [.. views.Values];
    }

    /// <summary>Returns the doorway or launcher that takes the tap on a crumb, unless it is the goal or hides the crumb.</summary>
    private static Physical? FindWrongTaker(Vector3 crumb, Physical goal, LauncherPictures pictures)
    {
        var camera = GameCamera.VirtualCameraRender;
        foreach (var height in Heights)
        {
            var place = crumb + Vector3.UnitY * height;
            var point = PointerDriver.PlaceOf(place, camera);
            if (crumb.Distance2D(Child.Position) <= BreadCrumbs.CollectDistance || !camera.PixelArea.Contains(point))
                continue;
            var taker = Child.Controller.GetRaycastResultAtMousePos(point).Physical;
            if (taker != goal && taker is DoorwayTrigger or ActivityLauncherPhysical
                && !IsHidden(point, Vector3.Distance(camera.Transform.Position, place), pictures))
                return taker;
        }

        return null;
    }

    private static bool IsHidden(Vector2 point, float distance, LauncherPictures pictures) =>
        Array.Exists(Sides, side => pictures.FindAt(point + side * HalfHiddenPixels, distance) != null);

    /// <summary>Walks to a place. At the fishing hole the camera changes only for a player who walks past its threshold.</summary>
    private void GoTo(Vector3 place)
    {
        if (place.Distance2D(Child.Position) > JumpMetres && Here.AreaName != AreaNames.FishingHole)
            World.PlacePlayer(place);
        Child.Controller.WalkToWorldPoint(place);
        Until(static () => !Child.IsMoving);
        Wait(0.5f);
    }
}
