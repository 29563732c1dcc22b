/*
 * Builds a round plaza with a fountain and benches, and sends three children around it. AddChild
 * makes a Walker, listens to its Stepped event to leave footprints, and starts Stroll, which gives
 * the child's agent one mark after another. The walkable ground ends with the pale plaza, and the
 * fountain and the benches are obstacles on it. Flat discs lie at slightly different heights, so
 * that those which overlap do not share a plane.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>Three navmesh agents that walk from mark to mark, around obstacles and each other.</summary>
public sealed class Walk : GalleryScene
{
    /// <summary>
    /// The limit holds for each child, as AddChild makes a queue for each, so up to 72 footprints
    /// can lie on the ground.
    /// </summary>
    private const int MaxFootprints = 24;

    /// <summary>
    /// All marks must lie inside the walkable circle of radius 6.5 and outside the obstacles. The
    /// farthest is about 4.5 from the middle.
    /// </summary>
    private static readonly Vector3[] Marks = [new(-3.6f, 0, -1.4f), new(3.4f, 0, 2.2f), new(3.9f, 0, -2.2f), new(-2.6f, 0, 3.2f)];

    public override float ShotAfter => 12;

    public override void Build()
    {
        Picture.LookAtCamera(new Vector3(0, 8.2f, -12.5f), new Vector3(0, 0.3f, 0.2f), 36);
        BuildPlaza();
        BuildFountain();
        // The backrest is on the negative z side of a bench, so the yaw must turn its other side
        // to the fountain: the bench at z = 4.6 has yaw 180.
        AddBench(new Vector3(-4.7f, 0, 2.2f), 115);
        AddBench(new Vector3(4.9f, 0, 0.2f), -90);
        AddBench(new Vector3(0.6f, 0, 4.6f), 180);
        string[] colours = ["#FF8F6B", "#6CC5F0", "#FFC94D", "#B18AE8"];
        for (var i = 0; i < Marks.Length; i++)
        {
            Toys.AddDisc(null, Marks[i] + Vector3.UnitY * 0.02f, 0.95f, "#FFFFFF");
            Toys.AddDisc(null, Marks[i] + Vector3.UnitY * 0.025f, 0.78f, colours[i]);
        }

        AddChild(0, "#3E8EF0", "#4A2F28", "#F2C6A0", "#5C9BE0");
        AddChild(1, "#EF6FA0", "#1E1B26", "#A8704A", "#E88BB0");
        AddChild(2, "#58B85C", "#E08A3C", "#F7D3B2", "#7CC47E");
    }

    /// <summary>
    /// The index of the first mark serves as the avoidance priority too, so children who start at
    /// different marks also have different priorities.
    /// </summary>
    private static void AddChild(int first, string shirt, string hair, string skin, string footprintColour)
    {
        var child = Walker.Make(Marks[first], shirt, hair, skin);
        child.Get<NavAgent>()!.AvoidancePriority = first;
        var footprints = new Queue<SceneObject>();
        child.Stepped += (place, yaw) =>
        {
            // The height of 0.03 is above the marks, whose upper disc lies at 0.025. The group
            // carries the yaw, and the disc in it is stretched along z, the direction of walking.
            var footprint = Toys.Group("Footprint", place with { Y = 0.03f }, yaw);
            Toys.AddDisc(footprint.Transform, Vector3.Zero, 1, footprintColour).Transform.LocalScale = new Vector3(0.13f, 1, 0.22f);
            footprints.Enqueue(footprint);
            // The queue holds the footprints in the order of the steps, so the oldest one goes
            // first.
            if (footprints.Count > MaxFootprints)
                footprints.Dequeue().Destroy();
        };
        child.StartRoutine(Stroll(child.Get<NavAgent>()!, first));
    }

    /// <summary>
    /// Runs as long as the routine does. The parameter keeps the current mark between the rounds,
    /// and as it is raised before use, a child that starts at mark 0 goes to 1, 2, 3 and back to 0.
    /// </summary>
    private static IEnumerator Stroll(NavAgent agent, int mark)
    {
        while (true)
        {
            yield return new Seconds(0.8f);
            mark = (mark + 1) % Marks.Length;
            agent.Destination = Marks[mark];
            // Checks the distance once a frame. The next pause begins when it has come down to 0.
            while (agent.RemainingDistance > 0)
                yield return null;
        }
    }

    private static void BuildPlaza()
    {
        Toys.AddMeadow();
        Toys.AddDisc(null, new Vector3(0, 0.005f, 0), 13.4f, "#E6C993");
        Toys.AddDisc(null, new Vector3(0, 0.01f, 0), 13, "#F7E3BC");
        var ground = new SceneObject("Ground").Add<WalkableGround>();
        // The area is a polygon of 24 corners, 15 degrees apart, with the radius of the pale disc
        // of diameter 13. If one changes, the other must too.
        ground.Areas = new Dictionary<string, Vector2[][]>
        {
            ["World"] = [Enumerable.Range(0, 24)
                .Select(static i => new Vector2(MathF.Cos(i * MathF.Tau / 24), MathF.Sin(i * MathF.Tau / 24)) * 6.5f).ToArray()],
        };
        // Position x, position z and size. All trees stand more than 9 from the middle, beyond the
        // walkable ground, so they need no obstacle.
        var trees = new[] { (-8.2f, 5.5f, 1f), (8.4f, 6f, 1.2f), (-9.5f, -1f, 0.9f), (9.6f, 0.5f, 0.8f), (-3.5f, 9f, 1.1f), (4.2f, 9.5f, 0.9f) };
        foreach (var (x, z, size) in trees)
            AddTree(new Vector3(x, 0, z), size);
    }

    private static void BuildFountain()
    {
        var fountain = Toys.Group("Fountain", Vector3.Zero);
        var place = fountain.Transform;
        Toys.AddShadow(place, 4.3f);
        Toys.AddDrum(place, new Vector3(0, 0.16f, 0), new Vector3(3.2f, 0.36f, 3.2f), "#D9CDF2");
        Toys.AddDisc(place, new Vector3(0, 0.36f, 0), 2.7f, "#5CC8F5");
        Toys.AddDisc(place, new Vector3(0, 0.365f, 0), 1.5f, "#8BDAFA");
        // The balls stand 20 degrees apart on the rim. Their number must be even, or two
        // neighbours of the same colour would meet where the ring closes.
        for (var i = 0; i < 18; i++)
        {
            var around = i * MathF.Tau / 18;
            Toys.AddBall(place, new Vector3(MathF.Cos(around) * 1.5f, 0.32f, MathF.Sin(around) * 1.5f), new Vector3(0.54f), i % 2 == 0 ? "#FFFFFF" : "#C9B8EC");
        }

        Toys.AddDrum(place, new Vector3(0, 0.8f, 0), new Vector3(0.42f, 1.1f, 0.42f), "#EDE6FA");
        Toys.AddDrum(place, new Vector3(0, 1.3f, 0), new Vector3(1.3f, 0.2f, 1.3f), "#C9B8EC");
        Toys.AddDisc(place, new Vector3(0, 1.41f, 0), 1.1f, "#5CC8F5");
        Toys.AddDrum(place, new Vector3(0, 1.6f, 0), new Vector3(0.18f, 0.5f, 0.18f), "#EDE6FA");
        Toys.AddBall(place, new Vector3(0, 1.95f, 0), new Vector3(0.34f), "#FFC94D");
        for (var i = 0; i < 8; i++)
        {
            // Each group is turned by another 45 degrees, so the same local position and tilt put
            // the eight jets evenly around the column.
            var jet = Toys.Group("Jet", Vector3.Zero, i * 45, place);
            Toys.AddBall(jet.Transform, new Vector3(0, 0.9f, 0.72f), new Vector3(0.09f, 1.1f, 0.09f), "#CDEFFD").Transform.LocalEuler = new Vector3(-14, 0, 0);
        }

        var obstacle = fountain.Add<NavObstacle>();
        // The balls on the rim reach out to 1.5 + 0.27 = 1.77, so this radius just encloses them.
        obstacle.Radius = 1.8f;
        obstacle.Carves = true;
    }

    private static void AddBench(Vector3 position, float yaw)
    {
        var bench = Toys.Group("Bench", position, yaw);
        var place = bench.Transform;
        Toys.AddBlock(place, new Vector3(0, 0.32f, 0), new Vector3(1.5f, 0.12f, 0.48f), "#E8A25C");
        Toys.AddBlock(place, new Vector3(0, 0.62f, -0.24f), new Vector3(1.5f, 0.3f, 0.1f), "#F0B46E");
        foreach (var side in new[] { -1, 1 })
            Toys.AddBlock(place, new Vector3(0.56f * side, 0.15f, 0), new Vector3(0.16f, 0.32f, 0.42f), "#C97F45");
        var obstacle = bench.Add<NavObstacle>();
        obstacle.Shape = NavObstacleShape.Box;
        // A little larger than the seat of 1.5 by 0.48, and deep enough for the backrest, which
        // reaches back to 0.29.
        obstacle.Size = new Vector3(1.6f, 1, 0.7f);
        obstacle.Carves = true;
    }

    private static void AddTree(Vector3 position, float size)
    {
        var tree = Toys.Group("Tree", position);
        tree.Transform.LocalScale = new Vector3(size);
        // The meadow curves down away from the middle and is about 0.15 lower here, so the shadow
        // is lowered to stay close above it. The trunk starts at -0.3, below the grass.
        Toys.AddShadow(tree.Transform, 3, -0.1f);
        Toys.AddDrum(tree.Transform, new Vector3(0, 0.7f, 0), new Vector3(0.45f, 2, 0.45f), "#A9764C");
        Toys.AddBall(tree.Transform, new Vector3(0, 2.4f, 0), new Vector3(2.4f, 2.2f, 2.4f), "#4FB04A");
        Toys.AddBall(tree.Transform, new Vector3(-0.7f, 2, -0.4f), new Vector3(1.5f, 1.4f, 1.5f), "#5DBB55");
        Toys.AddBall(tree.Transform, new Vector3(0.75f, 2.1f, -0.3f), new Vector3(1.4f, 1.3f, 1.4f), "#74CB5B");
    }
}
