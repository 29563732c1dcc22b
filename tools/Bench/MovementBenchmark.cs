/*
 * Times navigation and physics in the engine: crowds, path and nearest-point queries, rays,
 * obstacle carving and the garbage of steady frames. Measure hands InHost one method for each
 * figure, and that method builds its own scene on the host it receives before it measures. Apart
 * from the ray scene, the scenes start with BuildHub, and agents are added only once that ground
 * exists. Positions come from one generator with a fixed seed, so an added, removed or reordered
 * draw moves the objects of everything measured later in the same run.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures physics queries, the navmesh and the agents that walk on it.</summary>
public sealed class MovementBenchmark : Benchmark
{
    private const int Agents = 25;
    private const int Obstacles = 40;
    private const int Colliders = 500;

    /// <summary>The queries of one measurement. Its milliseconds are therefore the microseconds of a single query.</summary>
    private const int Queries = 1_000;

    /// <summary>
    /// 2 minutes × 60 seconds × 60 frames make 7,200 steps.
    /// </summary>
    private const int TwoMinutesOfFrames = 2 * 60 * 60;

    /// <summary>
    /// The fixed seed repeats the same sequence in each process, so that two runs of the benchmark
    /// compare the same scenes. The methods share the generator, and each continues where the last
    /// one stopped.
    /// </summary>
    private static readonly Random Random = new(1);

    public override string Area => "movement";

    public override IEnumerable<Figure> Measure()
    {
        yield return InHost($"{Agents} agents that avoid each other in the middle", 0.2, "ms", Crowd);
        yield return InHost($"Path of 60 m across the hub, {Obstacles} obstacles", 0.15, "ms", Path);
        yield return InHost("Nearest point", 5, "µs", NearestPoint);
        yield return InHost($"Ray among {Colliders} colliders and 40,000 triangles", 20, "µs", Ray);
        yield return InHost("One obstacle carved", 0.3, "ms", Carve);
        yield return InHost($"Garbage over {Stopwatches.AllocationCalls} frames of walking and contacts", 0, "bytes", Garbage);
        yield return InHost($"Two minutes of {Agents} wandering children", 8, "s", Wander);
    }

    private static double Crowd(EngineHost host)
    {
        // Without obstacles, the agents are hindered only by each other.
        BuildHub(0);
        var agents = AddAgents();
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                // Agents that have arrived are turned round inside the measured call, so the new
                // paths count towards the frame.
                CrossTheMiddle(agents);
                host.Step();
            },
            calls: 600);
    }

    private static double Path(EngineHost host)
    {
        BuildHub(Obstacles);
        // One path object takes the results of all calls, so its creation is not measured. The two
        // ends are 47 and 41 apart along the axes, which is about 62 m in a straight line.
        var path = new NavPath();
        return Stopwatches.MedianMilliseconds(() => Navigation.FindPath(new Vector3(-29, 0, -29), new Vector3(18, 0, 12), Navigation.AllAreas, path));
    }

    private static double NearestPoint(EngineHost host)
    {
        BuildHub(Obstacles);
        // The points are drawn before the clock runs. A half width of 45 reaches past the ground,
        // which spans -40 to 42 by -30 to 36, so the query also meets points that lie off the
        // navmesh.
        var points = Enumerable.Range(0, Queries).Select(static _ => RandomPoint(45)).ToArray();
        return Stopwatches.MedianMilliseconds(() =>
        {
            foreach (var point in points)
                Navigation.NearestPoint(point, float.MaxValue, Navigation.AllAreas, out _);
        });
    }

    private static double Ray(EngineHost host)
    {
        var hills = new SceneObject("hills");
        // The scale is far larger sideways than upwards, which turns the ball into a broad, low
        // mound for the rays to hit.
        hills.Transform.LocalScale = new Vector3(90, 4, 90);
        hills.Add<MeshCollider>().Mesh = Shapes.Ball(100);
        for (var i = 0; i < Colliders; i++)
        {
            var sceneObject = new SceneObject("thing");
            sceneObject.Transform.Position = RandomPoint(40) + Vector3.UnitY * 2;
            // Boxes and capsules alternate, which gives 250 of each.
            if (i % 2 == 0)
                sceneObject.Add<BoxCollider>();
            else
                sceneObject.Add<CapsuleCollider>();
        }

        // All rays start at one point 15 above the ground and aim at points on it, so they slope
        // downwards. A target at the origin gives (0, -15, 40), which normalises to about (0,
        // -0.35, 0.94).
        var rays = Enumerable.Range(0, Queries)
            .Select(static _ => new Ray(new Vector3(0, 15, -40), Vector3.Normalize(RandomPoint(40) - new Vector3(0, 15, -40)))).ToArray();
        return Stopwatches.MedianMilliseconds(() =>
        {
            foreach (var ray in rays)
                Physics.RayCast(ray, out _);
        });
    }

    private static double Carve(EngineHost host)
    {
        BuildHub(Obstacles);
        var obstacle = AddObstacle();
        // The obstacle is moved in each call and never comes to rest, so its carving must not wait
        // for that.
        obstacle.CarvesOnlyAtRest = false;
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                // The hub already holds 40 obstacles, and only this one moves. The measured time
                // covers the move, the update of the navmesh and the small query that triggers it.
                obstacle.Transform.Position = RandomPoint(30);
                // The navmesh is updated by the next query.
                Navigation.NearestPoint(Vector3.Zero, 1, Navigation.AllAreas, out _);
            },
            calls: 200);
    }

    private static double Garbage(EngineHost host)
    {
        BuildHub(Obstacles);
        var agents = AddAgents();
        foreach (var agent in agents)
        {
            // Triggers on all agents produce contacts while they walk through each other, and
            // Doorway is there to receive them.
            agent.SceneObject.Add<CapsuleCollider>().IsTrigger = true;
            agent.SceneObject.Add<Doorway>();
            // The low speed stretches the walk over more frames. The destinations are set only
            // once, before the count begins.
            agent.Speed = 0.5f;
        }

        CrossTheMiddle(agents);
        return Stopwatches.AllocatedBytes(() => host.Step(), warmUp: 300);
    }

    private static double Wander(EngineHost host)
    {
        BuildHub(Obstacles);
        var agents = AddAgents();
        // The whole run is timed once, without a median, because a single run already averages
        // over thousands of frames.
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < TwoMinutesOfFrames; frame++)
        {
            foreach (var agent in agents)
            {
                // This must also hold for new agents that have no destination yet, otherwise none
                // of them would set off.
                if (agent.RemainingDistance == 0)
                    agent.Destination = RandomPoint(30);
            }

            host.Step();
        }

        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>
    /// Lays out a ground of 82 by 66 with a strip 3 wide that crosses it from one edge to the
    /// other, and then scatters the obstacles. It must run before AddAgents, which looks for
    /// starting points on this ground.
    /// </summary>
    private static void BuildHub(int obstacles)
    {
        var ground = new SceneObject("ground").Add<WalkableGround>();
        ground.Areas = new Dictionary<string, Vector2[][]>
        {
            ["World"] = [[new(-40, -30), new(42, -30), new(42, 36), new(-40, 36)]],
            ["World_Path"] = [[new(-40, -2), new(0, -3), new(42, -2), new(42, 1), new(0, 0), new(-40, 1)]],
        };
        for (var i = 0; i < obstacles; i++)
            AddObstacle();
    }

    private static NavObstacle AddObstacle()
    {
        var obstacle = new SceneObject("obstacle").Add<NavObstacle>();
        // The nearest edges of the ground are 30 from the origin, so 28 keeps the centre of each
        // obstacle on it.
        obstacle.Transform.Position = RandomPoint(28);
        obstacle.Carves = true;
        return obstacle;
    }

    private static List<NavAgent> AddAgents()
    {
        var agents = new List<NavAgent>();
        for (var i = 0; i < Agents; i++)
        {
            var agent = new SceneObject("child").Add<NavAgent>();
            // A random point may lie in a hole that an obstacle has carved, so the agent starts at
            // the nearest walkable point instead.
            Navigation.NearestPoint(RandomPoint(10), float.MaxValue, Navigation.AllAreas, out var start);
            agent.Transform.Position = start;
            agent.Radius = 0.3f;
            agents.Add(agent);
        }

        return agents;
    }

    /// <summary>Sends each agent that has arrived to the opposite side, so that all paths meet in the middle.</summary>
    private static void CrossTheMiddle(List<NavAgent> agents)
    {
        foreach (var agent in agents)
        {
            // Negating the position mirrors it through the origin: an agent at (6, 0, -3) is sent
            // to (-6, 0, 3).
            if (agent.RemainingDistance == 0)
                agent.Destination = -agent.Transform.Position;
        }
    }

    /// <summary>A point on the ground of a square around the origin.</summary>
    private static Vector3 RandomPoint(float halfWidth) =>
        new((Random.NextSingle() * 2 - 1) * halfWidth, 0, (Random.NextSingle() * 2 - 1) * halfWidth);

    /// <summary>A component that receives contacts, as the triggers of doorways do.</summary>
    private sealed class Doorway : ScriptComponent, IContacts<Collider>;
}
