/*
 * Checks the navigation queries against small scenes whose right answers follow from simple
 * geometry or from a second search. A test builds ground with TestGround, may add walls or
 * obstacles, and then calls Navigation.NearestPoint or Navigation.FindPath, which must see the
 * scene as it stands at that moment. FindPath writes into a NavPath that the caller owns, so one
 * path object can serve several searches. The randomised test scatters stones and compares the
 * paths with Dijkstra's algorithm over the stones' corners, using the private geometry helpers.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Movement;

public sealed class NavigationTests : EngineTest
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so these names exist before its scene is
    /// built. The ramp test uses layer 9 and AddWall uses layer 11.
    /// </summary>
    public NavigationTests() => Layers.Define(new Dictionary<int, string> { [9] = "GROUND", [11] = "WALLS" });

    /// <summary>
    /// The ground ends at 10 and its walkable part 0.2 m earlier, so x = 30 gives x = 9.8. A point
    /// that is already walkable comes back as it is, even with a range of 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0, 10)]
    [InlineData(5, 5, 5, 5, 0)]
    [InlineData(30, 0, 9.8f, 0, float.MaxValue)]
    public void NavigationFindsTheNearestPointAwayFromTheEdge(float x, float z, float toX, float toZ, float range)
    {
        TestGround.Create(10);
        Assert.True(Navigation.NearestPoint(new Vector3(x, 0, z), range, Navigation.AllAreas, out var nearest));
        AssertNear(new Vector3(toX, 0, toZ), nearest);
    }

    [Fact]
    public void NavigationFindsNoPointBeyondItsSearchRange()
    {
        TestGround.Create(10);
        Assert.False(Navigation.NearestPoint(new Vector3(30, 0, 0), 5, Navigation.AllAreas, out _));
    }

    [Fact]
    public void NavigationFindsNothingWithoutActiveGround()
    {
        var hidden = TestGround.Create(10);
        hidden.SceneObject.Active = false;
        Assert.False(Navigation.NearestPoint(Vector3.Zero, float.MaxValue, Navigation.AllAreas, out _));
        Assert.False(Navigation.FindPath(Vector3.Zero, Vector3.One, Navigation.AllAreas, new NavPath()));
        hidden.SceneObject.Active = true;
        Assert.True(Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out _));
    }

    [Fact]
    public void NavigationReportsASearchFromAnInvalidPoint()
    {
        TestGround.Create(10);
        Assert.False(Navigation.NearestPoint(new Vector3(float.NaN), 1, Navigation.AllAreas, out _));
        Assert.Contains("not finite", Assert.Single(TakeLog()));
    }

    [Fact]
    public void NavPathLeadsRoundWallsWithFewCorners()
    {
        TestGround.Create(20);
        AddWall(new Vector3(0, 1, 0), new Vector3(10, 2, 1));
        var path = new NavPath();

        // The goal floats 0.5 m above the ground and is still accepted, and the path's last corner
        // lies on the ground below it. At 1.5 m a goal is refused, as the next test shows.
        Assert.True(Navigation.FindPath(new Vector3(0, 0, -8), new Vector3(0, 0.5f, 8), Navigation.AllAreas, path));
        Assert.Equal(NavPathStatus.Complete, path.Status);
        Assert.Equal(4, path.Corners.Count);
        AssertNear(new Vector3(0, 0, -8), path.Corners[0]);
        AssertNear(new Vector3(0, 0, 8), path.Corners[^1]);
        // The path may pass either end of the wall, hence the absolute value. Half the wall's
        // width of 10 plus 0.2 m of clearance gives 5.2.
        Assert.Equal(5.2f, MathF.Abs(path.Corners[1].X), 0.02f);
    }

    [Fact]
    public void NavPathToAGoalHighAboveTheGroundIsInvalid()
    {
        TestGround.Create(20);
        var path = new NavPath();
        Assert.False(Navigation.FindPath(new Vector3(0, 0, -8), new Vector3(0, 1.5f, 8), Navigation.AllAreas, path));
        Assert.Equal(NavPathStatus.Invalid, path.Status);
    }

    [Fact]
    public void NavPathToAnUnreachableGoalEndsAtTheNearestPoint()
    {
        TestGround.Create(20);
        AddWall(new Vector3(0, 1, 0), new Vector3(60, 2, 1));
        var path = new NavPath();
        // The wall is 60 m wide on ground of 40 m, so no way leads round it. FindPath returns true
        // all the same, so a caller that must reach the goal has to look at the status.
        Assert.True(Navigation.FindPath(new Vector3(5, 0, -8), new Vector3(-5, 0, 8), Navigation.AllAreas, path));
        Assert.Equal(NavPathStatus.Partial, path.Status);
        // The path ends on the start's side, opposite the goal: half the wall's depth of 1 plus
        // 0.2 m of clearance gives z = -0.7.
        AssertNear(new Vector3(-5, 0, -0.7f), path.Corners[^1], 0.02f);
    }

    [Fact]
    public void NavigationAreasJoinWithoutGapsAndCanBeExcluded()
    {
        var ground = TestGround.Create(20);
        // The footpath overlaps the square and takes its strip away from "World", so a search
        // limited to "World" finds the ground cut in two. The corner at (3, -1) bends the lower
        // edge, which both areas must share without a gap.
        ground.Areas = new Dictionary<string, Vector2[][]>
        {
            ["World"] = [TestGround.Square(20)],
            ["World_Path"] = [[new(-20, -1.5f), new(3, -1), new(20, -1), new(20, 1), new(-20, 1)]],
        };
        var world = 1 << Navigation.AreaIndex("World");
        var footpath = 1 << Navigation.AreaIndex("World_Path");
        var path = new NavPath();
        var from = new Vector3(-6, 0, -9);
        var to = new Vector3(7, 0, 9);

        Assert.True(Navigation.FindPath(from, to, Navigation.AllAreas, path));
        // These are the start and the goal: crossing the seams between the areas must not add
        // corners to a straight path.
        Assert.Equal(2, path.Corners.Count);
        Assert.True(Navigation.FindPath(from, to, world, path));
        Assert.Equal(NavPathStatus.Partial, path.Status);
        Assert.True(Navigation.NearestPoint(from, float.MaxValue, footpath, out var nearest));
        Assert.InRange(nearest.Z, -1.5f, -1);
    }

    /// <summary>
    /// Check for -1 before turning an index into a mask, because C# evaluates 1 &lt;&lt; -1 as 1
    /// &lt;&lt; 31.
    /// </summary>
    [Fact]
    public void UnknownNavigationAreaHasNoIndex() => Assert.Equal(-1, Navigation.AreaIndex("Lava"));

    [Fact]
    public void NavObstacleClosesTheGroundAtOnceAndOpensItWhenRemoved()
    {
        TestGround.Create(20);
        var path = new NavPath();
        // The straight line to the goal passes about 0.07 m beside the obstacle's centre at the
        // origin, so one way round it is shorter than the other.
        var from = new Vector3(-7.9f, 0, -8.1f);
        var to = new Vector3(8, 0, 8);
        var obstacle = new SceneObject("friend").Add<NavObstacle>();
        obstacle.Carves = true;

        Assert.True(Navigation.FindPath(from, to, Navigation.AllAreas, path));
        Assert.Equal(3, path.Corners.Count);
        Assert.True(Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out var nearest));
        Assert.InRange(nearest.Length(), 0.69f, 0.81f);

        obstacle.Destroy();
        Assert.True(Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out nearest));
        AssertNear(Vector3.Zero, nearest);
        Assert.True(Navigation.FindPath(from, to, Navigation.AllAreas, path));
        Assert.Equal(2, path.Corners.Count);
    }

    /// <summary>
    /// An obstacle that carves only at rest leaves its new place open at first, so the distance to
    /// open ground is 0. Otherwise the hole moves along at once, and its edge is about 0.75 m from
    /// the centre.
    /// </summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 0.75f)]
    public void NavObstacleThatMovedClosesTheGroundAtOnceOnlyIfItCarvesInMotion(bool carvesOnlyAtRest, float distance)
    {
        TestGround.Create(20);
        var obstacle = new SceneObject("friend").Add<NavObstacle>();
        obstacle.Carves = true;
        obstacle.CarvesOnlyAtRest = carvesOnlyAtRest;
        // This search takes in the obstacle at its first place, so that the change below counts as
        // a move. A newly added obstacle closes the ground at once, even if it carves only at
        // rest.
        Assert.True(Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out _));

        var position = new Vector3(5, 0, -5);
        obstacle.Transform.Position = position;
        Assert.True(Navigation.NearestPoint(position, 1, Navigation.AllAreas, out var nearest));
        Assert.Equal(distance, Vector3.Distance(nearest, position), 0.06f);
    }

    [Fact]
    public void RoundNavObstacleKeepsItsOutlineWhenItRotates()
    {
        TestGround.Create(20);
        var sceneObject = new SceneObject("friend");
        var obstacle = sceneObject.Add<NavObstacle>();
        obstacle.Shape = NavObstacleShape.Capsule;
        obstacle.Carves = true;
        obstacle.CarvesOnlyAtRest = false;
        Assert.True(Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out _));
        var originalOutline = obstacle.Outline;

        // Assert.Same compares references: a turn about the vertical axis must keep the very same
        // array, while a move of 0.1 m must replace it. The searches with discarded results are
        // needed, as they bring the outline up to date.
        sceneObject.Transform.LocalRotation = Rotations.FromEuler(0, 70, 0);
        Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out _);
        Assert.Same(originalOutline, obstacle.Outline);

        sceneObject.Transform.Position = new Vector3(0.1f, 0, 0);
        Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out _);
        Assert.NotSame(originalOutline, obstacle.Outline);
    }

    [Fact]
    public void NavObstacleClosesTheGroundOnlyAfterComingToRest()
    {
        TestGround.Create(20);
        var cart = new SceneObject("cart");
        cart.Add<NavObstacle>().Carves = true;
        Assert.True(IsClosed());
        for (var i = 0; i < 15; i++)
        {
            // The cart moves again after 0.1 s, which is too short to count as rest. The half
            // second after the loop is long enough.
            cart.Transform.Position += new Vector3(0.2f, 0, 0);
            Assert.False(IsClosed(), $"after {i} steps");
            Host.Step(0.1f);
        }

        Host.Step(0.5f);
        Assert.True(IsClosed());

        bool IsClosed()
        {
            // The range of 2 m reaches past the edge of the hole, so a point is found whether the
            // place is open or closed. The distance to it tells the two apart.
            var position = cart.Transform.Position;
            return Navigation.NearestPoint(position, 2, Navigation.AllAreas, out var nearest) && Vector3.Distance(position, nearest) > 0.5f;
        }
    }

    [Fact]
    public void NavigationTakesHeightsFromTheGroundColliders()
    {
        var ramp = new SceneObject("ramp") { Layer = 9 };
        ramp.Transform.Euler = new Vector3(-20, 0, 0);
        ramp.Transform.LocalScale = new Vector3(60, 1, 60);
        // Lowering the box by half its height puts its top face through the origin, so the
        // ground's height at z is z times the tangent of 20 degrees, or about 2.66 m at z = 7.3.
        ramp.Add<BoxCollider>().Centre = new Vector3(0, -0.5f, 0);
        TestGround.Create(20);

        Assert.True(Navigation.NearestPoint(new Vector3(1, 0, 7.3f), 5, Navigation.AllAreas, out var nearest));
        AssertNear(new Vector3(1, 7.3f * MathF.Tan(20 * MathF.PI / 180), 7.3f), nearest, 0.01f);
    }

    [Fact]
    public void WallHighAboveTheGroundDoesNotCloseIt()
    {
        AddWall(new Vector3(0, 30, 0), new Vector3(60, 1, 2));
        TestGround.Create(20);
        Assert.True(Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out var nearest));
        AssertNear(Vector3.Zero, nearest);
    }

    /// <summary>Compares each path with the shortest one along the corners of the obstacles.</summary>
    [Fact]
    public void NavPathsAreTheShortest()
    {
        TestGround.Create(20);
        // The fixed seed repeats the same scene in each run. ScatterStones draws from the same
        // generator, so another draw there changes the points here too.
        var random = new Random(7);
        var stones = ScatterStones(random);
        var path = new NavPath();
        var totalLength = 0f;
        var shortestTotalLength = 0f;
        for (var i = 0; i < 25; i++)
        {
            // A random point may fall inside a stone, so both ends are first moved to the nearest
            // open ground.
            Assert.True(Navigation.NearestPoint(TestGround.RandomPoint(random), float.MaxValue, Navigation.AllAreas, out var from));
            Assert.True(Navigation.NearestPoint(TestGround.RandomPoint(random), float.MaxValue, Navigation.AllAreas, out var to));
            Assert.True(Navigation.FindPath(from, to, Navigation.AllAreas, path));
            Assert.Equal(NavPathStatus.Complete, path.Status);
            var length = MeasureFreePath(path, stones);
            var best = Shortest(Flat(from), Flat(to), stones);
            Assert.True(length < best + 0.02f, $"Path {i} is {length} m long instead of {best} m.");
            totalLength += length;
            shortestTotalLength += best;
        }

        // The sum may exceed the reference by 0.1 % at most, so the 2 cm allowed for one path must
        // not add up. The lower bound fails if the paths are clearly shorter than the reference,
        // or if the reference found no way and its infinite total makes the ratio 0.
        Assert.InRange(totalLength / shortestTotalLength, 0.99f, 1.001f);
    }

    /// <summary>
    /// With 0.2 m of clearance the inner corner (-7, 2.4) moves to (-7.2, 2.2). The straight line
    /// from start to goal falls 5 m over 21.5 m, so after 4.3 m it has dropped from 3.2 to 2.2 and
    /// touches that corner exactly. The goal lies on the edge of the walkable part, at -2 + 0.2.
    /// </summary>
    [Fact]
    public void NavPathLeadsToAGoalExactlyBehindACorner()
    {
        Vector2[] angle = [new(-12.4f, -2), new(13.6f, -2), new(13.6f, 2.4f), new(-7, 2.4f), new(-7, 6.9f), new(-12.4f, 6.9f)];
        TestGround.Create(20).Areas = new Dictionary<string, Vector2[][]> { ["Area"] = [angle] };
        Assert.True(Navigation.FindPath(new Vector3(-11.5f, 0, 3.2f), new Vector3(10, 0, -1.8f), Navigation.AllAreas, new NavPath()));
    }

    /// <summary>
    /// Corners are counted from 1. In the first case the edges from (4, 0) to (0, 4) and from (4,
    /// 4) back to (0, 0) cross at (2, 2). A NaN coordinate is reported as too far away.
    /// </summary>
    [Theory]
    [InlineData("0,0 4,0 0,4 4,4", "the edge after corner 2 crosses the edge after corner 4")]
    [InlineData("0,0 4,0", "it has fewer than three corners")]
    [InlineData("0,0 4,0 4,NaN", "corner 3 lies more than 2000 m away")]
    [InlineData("0,0 4,0 4,4 4,4 0,4", "the corner after corner 3 is the same")]
    public void WalkableGroundNamesTheFaultOfABrokenPolygon(string corners, string problem)
    {
        var polygon = corners.Split(' ').Select(static corner => corner.Split(','))
            .Select(static corner => new Vector2(float.Parse(corner[0]), float.Parse(corner[1]))).ToArray();
        var ground = new WalkableGround { Areas = new Dictionary<string, Vector2[][]> { ["World"] = [polygon] } };
        Assert.Equal([$"\"World\", polygon 1: {problem}"], ground.FindProblems());
    }

    private static void AddWall(Vector3 centre, Vector3 size)
    {
        var wall = new SceneObject("wall") { Layer = 11 };
        wall.Transform.Position = centre;
        wall.Add<BoxCollider>().Size = size;
    }

    /// <summary>Creates 40 obstacles at random places, and returns their outlines.</summary>
    private static List<Vector2[]> ScatterStones(Random random)
    {
        for (var i = 0; i < 40; i++)
        {
            var obstacle = new SceneObject("stone").Add<NavObstacle>();
            // Stones can overlap, which is why Shortest drops corners that lie inside another
            // stone.
            obstacle.Transform.Position = new Vector3(random.NextSingle() * 36 - 18, 0, random.NextSingle() * 36 - 18);
            obstacle.Radius = 0.3f + random.NextSingle();
            obstacle.Carves = true;
        }

        // The outlines are calculated with the first search.
        Navigation.NearestPoint(Vector3.Zero, float.MaxValue, Navigation.AllAreas, out _);
        return [.. SceneObject.AllOf<NavObstacle>().Select(static obstacle => obstacle.Outline!)];
    }

    /// <summary>
    /// World Z becomes Y, as in the polygons of WalkableGround.Areas, so points and outlines share
    /// one plane.
    /// </summary>
    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    /// <summary>Returns the length of a path, which must not cross a stone.</summary>
    private static float MeasureFreePath(NavPath path, List<Vector2[]> stones)
    {
        var length = 0f;
        for (var i = 1; i < path.Corners.Count; i++)
        {
            var from = Flat(path.Corners[i - 1]);
            var to = Flat(path.Corners[i]);
            length += Vector2.Distance(from, to);
            Assert.True(IsFree(from, to, stones), $"The path crosses a stone between {from} and {to}.");
        }

        return length;
    }

    /// <summary>Returns the length of the shortest path along the corners of the stones, by Dijkstra's algorithm.</summary>
    private static float Shortest(Vector2 from, Vector2 to, List<Vector2[]> stones)
    {
        List<Vector2> points = [from, to];
        foreach (var corner in stones.SelectMany(static stone => stone))
        {
            // Keeps the corners that a path can touch: 19.8 is the ground's half side of 20 less
            // 0.2 m of clearance.
            if (MathF.Abs(corner.X) < 19.8f && MathF.Abs(corner.Y) < 19.8f && !stones.Any(stone => IsInside(stone, corner)))
                points.Add(corner);
        }

        var lengths = points.Select(static _ => float.PositiveInfinity).ToArray();
        var done = new bool[lengths.Length];
        lengths[0] = 0;
        // Index 0 is the start and index 1 the goal. Each round settles the unfinished point with
        // the smallest length, so there is at most one round per point. A goal out of reach is
        // settled at infinity, which is then returned.
        while (!done[1])
        {
            var next = Enumerable.Range(0, lengths.Length).Where(i => !done[i]).MinBy(i => lengths[i]);
            done[next] = true;
            for (var i = 0; i < lengths.Length; i++)
            {
                var length = lengths[next] + Vector2.Distance(points[next], points[i]);
                // The test for stones comes last because it is the costly one, with up to 39
                // samples against the stones.
                if (!done[i] && length < lengths[i] && IsFree(points[next], points[i], stones))
                    lengths[i] = length;
            }
        }

        return lengths[1];
    }

    /// <summary>
    /// Samples 39 points between a and b, without the ends. Their spacing grows with the distance:
    /// over 8 m it is 0.2 m.
    /// </summary>
    private static bool IsFree(Vector2 a, Vector2 b, List<Vector2[]> stones)
    {
        for (var i = 1; i < 40; i++)
        {
            var at = Vector2.Lerp(a, b, i / 40f);
            if (stones.Any(stone => IsInside(stone, at)))
                return false;
        }

        return true;
    }

    /// <summary>
    /// Needs a convex outline whose corners run counterclockwise with X to the right and Z up,
    /// since an inner point must lie to the left of each side. The side has length 1, so the cross
    /// product is the distance from it in metres. A point less than 1 cm inside counts as outside,
    /// which keeps paths free that run along an outline or touch its corners.
    /// </summary>
    private static bool IsInside(Vector2[] outline, Vector2 point)
    {
        const float Tolerance = 0.01f;
        for (var i = 0; i < outline.Length; i++)
        {
            var side = Vector2.Normalize(outline[(i + 1) % outline.Length] - outline[i]);
            var offset = point - outline[i];
            if (side.X * offset.Y - side.Y * offset.X < Tolerance)
                return false;
        }

        return true;
    }
}
