/*
 * Checks the walking of navigation agents on flat test ground: arriving, braking, giving way,
 * going round obstacles and moving in a crowd. The constructor lays the ground, then each test
 * creates agents and obstacles, sets destinations and runs frames of a sixtieth of a second unless
 * it passes another length. Arrival is read as a remaining distance of exactly 0, so most time
 * limits are simply frame counts. The crowd tests share one seeded simulation, which watches for
 * stuck agents and returns the end positions so that two runs can be compared.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Movement;

public sealed class NavAgentTests : EngineTest
{
    public NavAgentTests() => TestGround.Create(20);

    [Theory]
    [InlineData(8)]
    [InlineData(2)]
    [InlineData(float.MaxValue)]
    public void NavAgentStopsExactlyAtItsDestination(float acceleration)
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Acceleration = acceleration;
        var goal = new Vector3(6, 0, 3);
        agent.Destination = goal;
        Assert.Equal(goal.Length(), agent.RemainingDistance, 0.01f);

        var fastest = 0f;
        var last = float.PositiveInfinity;
        // The distance is compared before each frame, starting from infinity, so the first pass
        // can't fail. After 600 frames, or 10 seconds, the loop gives up and the checks below
        // fail.
        for (var i = 0; i < 600 && agent.RemainingDistance > 0; i++)
        {
            Assert.True(agent.RemainingDistance < last, "The remaining distance did not shrink in a frame.");
            last = agent.RemainingDistance;
            Host.Step();
            fastest = MathF.Max(fastest, agent.Velocity.Length());
        }

        // Compared without tolerance: the last frame must land on the destination and not just
        // near it.
        Assert.Equal(agent.Destination, agent.Transform.Position);
        Assert.Equal(0, agent.RemainingDistance);
        Assert.Equal(Vector3.Zero, agent.Velocity);
        Assert.InRange(fastest, agent.Speed * 0.9f, agent.Speed * 1.001f);
    }

    [Fact]
    public void NavAgentKeepsItsPathAtItsDestinationUntilItIsCleared()
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Destination = new Vector3(1, 0, 0);
        // Two seconds are ample for one metre, so the agent has stood at its goal for a while when
        // the path is checked.
        Step(120);
        Assert.Equal(0, agent.RemainingDistance);
        Assert.True(agent.HasPath);
        agent.ClearPath();
        Assert.False(agent.HasPath);
    }

    [Fact]
    public void NavAgentDoesNotCircleADestinationThatItSlowlyPasses()
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Destination = new Vector3(0.0095f, 0, 0);
        agent.Velocity = new Vector3(0, 0, 0.1f);
        Step(60);
        Assert.Equal(0, agent.RemainingDistance);
    }

    [Fact]
    public void NavAgentARoundingErrorAwayFromItsDestinationArrives()
    {
        var agent = CreateAgent(Vector3.Zero);
        // Far less than a frame's movement, but not zero, so the agent has a path whose direction
        // rests on a tiny difference. It must arrive and not wait for ever.
        agent.Destination = new Vector3(1e-7f, 0, 0);
        Step(2);
        Assert.Equal(0, agent.RemainingDistance);
    }

    [Fact]
    public void NavAgentKeepsItsVelocityOnANewPathAndBrakesWhenStopped()
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Destination = new Vector3(15, 0, 0);
        Step(60);
        var velocity = agent.Velocity;
        agent.Destination = new Vector3(15, 0, 1);
        // No frame has run since the new destination was set, so this shows that assigning it does
        // not reset the velocity.
        Assert.Equal(velocity, agent.Velocity);

        agent.IsStopped = true;
        Host.Step();
        Assert.Equal(velocity.Length() - agent.Acceleration / 60, agent.Velocity.Length(), 0.01f);
        agent.Acceleration = float.MaxValue;
        var position = agent.Transform.Position;
        // The first frame must already stop the agent before it moves, and the second proves that
        // it stays put.
        Step(2);
        Assert.Equal(Vector3.Zero, agent.Velocity);
        Assert.Equal(position, agent.Transform.Position);
        Assert.True(agent.RemainingDistance > 0);
    }

    [Fact]
    public void NavAgentStaysWhereCodePutsItAndFindsNoPathOffTheMesh()
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Transform.Position = new Vector3(1, 5, 1);
        Host.Step();
        Assert.Equal(new Vector3(1, 5, 1), agent.Transform.Position);
        Assert.False(agent.IsOnMesh);
        Assert.False(agent.FindPath(Vector3.Zero, new NavPath()));
    }

    [Fact]
    public void DisabledNavAgentCanBeWarpedButIsNotOnTheMesh()
    {
        var agent = CreateAgent(Vector3.Zero);
        // Disabling comes first, so the warp has to work without a place on the mesh.
        agent.Enabled = false;
        agent.Warp(new Vector3(3, 0, 3));
        Assert.Equal(new Vector3(3, 0, 3), agent.Transform.Position);
        Assert.False(agent.IsOnMesh);
    }

    [Fact]
    public void NavAgentIgnoresAWarpToAnInvalidPosition()
    {
        var agent = CreateAgent(new Vector3(3, 0, 3));
        agent.Warp(new Vector3(float.NaN, 0, 0));
        // The bad position is reported in the log, exactly once, and not thrown as an exception.
        Assert.Contains("not finite", Assert.Single(TakeLog()));
        Assert.Equal(new Vector3(3, 0, 3), agent.Transform.Position);
    }

    [Fact]
    public void NavAgentMovesADestinationBeyondTheGroundToItsEdge()
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Destination = new Vector3(300, 0, 3);
        // Agents keep 0.2 metres away from the edge.
        Assert.Equal(19.8f, agent.Destination.X, 0.001f);
    }

    [Fact]
    public void NavAgentStopsBesideAnotherAgentAtItsDestination()
    {
        var friend = CreateAgent(new Vector3(5, 0, 0));
        var agent = CreateAgent(Vector3.Zero);
        agent.Destination = friend.Transform.Position;
        Step(240);
        Assert.Equal(0, agent.RemainingDistance);
        // The radii add up to 0.6 metres, so this range lets the agent stop slightly inside or
        // outside touching distance.
        Assert.InRange(Vector3.Distance(agent.Transform.Position, friend.Transform.Position), 0.5f, 0.8f);
        Assert.Equal(new Vector3(5, 0, 0), friend.Transform.Position);
    }

    /// <summary>
    /// Both offsets leave the goal barely free: the standing agent is about 0.61 and 0.63 metres
    /// away, just more than the two radii of 0.3. The goal can be reached, but avoidance pushes the
    /// agent off on its last steps.
    /// </summary>
    [Theory]
    [InlineData(30, 8, 0.1f, -0.6f)]
    [InlineData(60, 20, 0.3f, -0.55f)]
    public void NavAgentArrivesCloseToAStandingAgent(int framesPerSecond, float acceleration, float offsetX, float offsetZ)
    {
        var goal = new Vector3(5, 0, 0);
        CreateAgent(goal + new Vector3(offsetX, 0, offsetZ));
        var agent = CreateAgent(Vector3.Zero);
        agent.Acceleration = acceleration;
        agent.Destination = goal;
        // Runs 10 seconds at either frame rate: 300 frames of a thirtieth or 600 of a sixtieth.
        Step(10 * framesPerSecond, 1f / framesPerSecond);
        Assert.Equal(0, agent.RemainingDistance);
    }

    [Fact]
    public void NavAgentGivesWayToOneWithAHigherPriority()
    {
        var player = CreateAgent(new Vector3(-6, 0, 0));
        player.AvoidancePriority = 0;
        var other = CreateAgent(new Vector3(6, 0, 0));
        player.Destination = new Vector3(6, 0, 0);
        other.Destination = new Vector3(-6, 0, 0);
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < 300; i++)
        {
            Host.Step();
            Assert.Equal(0, player.Transform.Position.Z, 0.001f);
            nearest = MathF.Min(nearest, Vector3.Distance(player.Transform.Position, other.Transform.Position));
        }

        // Touching distance is 0.6 metres, so they may overlap by less than 5 centimetres while
        // they pass.
        Assert.True(nearest > 0.55f, $"The agents came as near as {nearest} m.");
        Assert.Equal(0, other.RemainingDistance);
    }

    [Fact]
    public void NavAgentWalksRoundABoxThatIsNotCarved()
    {
        // The box does not cut the mesh, so the path runs straight through it and the agent has to
        // steer round it while walking.
        var box = new SceneObject("box").Add<NavObstacle>();
        box.Shape = NavObstacleShape.Box;
        box.Size = new Vector3(1, 1, 3);
        var agent = CreateAgent(new Vector3(-5, 0, 1.2f));
        agent.Destination = new Vector3(5, 0, 1.2f);
        for (var i = 0; i < 600; i++)
        {
            Host.Step();
            // The box is centred on the origin, so absolute values reduce the test to one quarter,
            // with half sizes 0.5 and 1.5. It looks at the agent's centre and leaves its radius
            // out.
            var distance = Vector3.Abs(agent.Transform.Position);
            Assert.False(distance is { X: < 0.5f, Z: < 1.5f }, $"The agent is inside the box, at {agent.Transform.Position}.");
        }

        Assert.Equal(0, agent.RemainingDistance);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void NavAgentTurnsBackBesideAWall(int side)
    {
        var wall = AddCarvingObstacle(new SceneObject("wall"));
        wall.Shape = NavObstacleShape.Box;
        // With half sizes 0.8 and 4.8 and the margin of 0.2, the hole in the mesh reaches to 1 in
        // X and 5 in Z. The agent therefore starts right on its edge, and its destination is a
        // corner on the other side.
        wall.Size = new Vector3(1.6f, 1, 9.6f);
        Step();
        // Agents keep 0.2 metres away from the wall.
        var agent = CreateAgent(new Vector3(side, 0, 0));
        agent.Destination = new Vector3(-side, 0, -5);
        // Full speed away from the goal. The agent must turn round beside the wall before it has
        // gone a metre.
        agent.Velocity = new Vector3(0, 0, agent.Speed);
        for (var i = 0; i < 300; i++)
        {
            Host.Step();
            Assert.True(agent.Transform.Position.Z < 1, "The agent runs on in the wrong direction.");
        }

        Assert.Equal(0, agent.RemainingDistance);
    }

    /// <summary>If the agent braked whenever its next corner lay behind it, it would run to and fro in the gap for ever.</summary>
    [Fact]
    public void NavAgentTurnsBackThroughAGapBetweenAWallAndAStandingAgent()
    {
        var wall = AddCarvingObstacle(new SceneObject("wall"));
        // The wall covers 0.2 to 0.8 in X and 0.5 to 1.3 in Z, so the mesh begins again at 0.3 in
        // Z. The standing agent's centre is only 0.2 metres beyond that, which makes the gap
        // narrow.
        wall.Transform.Position = new Vector3(0.5f, 0, 0.9f);
        wall.Shape = NavObstacleShape.Box;
        wall.Size = new Vector3(0.6f, 1, 0.8f);
        CreateAgent(new Vector3(0.4f, 0, 0.1f));
        var agent = CreateAgent(new Vector3(1, 0, 2));
        agent.Speed = 2.5f;
        agent.Acceleration = 14;
        Step();
        agent.Destination = new Vector3(1.4f, 0, -0.8f);
        // In half a second at 2.5 metres a second the agent covers at most 1.25 of some 2.8
        // metres, so the new destination catches it in motion.
        Step(30);
        agent.Destination = new Vector3(0, 0, 0.3f);
        Step(480);
        Assert.Equal(0, agent.RemainingDistance);
    }

    [Fact]
    public void NavPathLeadsRoundAnObstacleUntilItIsRemoved()
    {
        var obstacle = AddCarvingObstacle(new SceneObject("obstacle"));
        // Starts a centimetre off the axis, so the ways round the two sides of the obstacle are
        // not equally long.
        var agent = CreateAgent(new Vector3(-4, 0, 0.01f));
        var path = new NavPath();
        Assert.True(agent.FindPath(new Vector3(4, 0, 0), path));
        Assert.True(path.Corners.Count > 2);

        obstacle.Destroy();
        Assert.True(agent.FindPath(new Vector3(4, 0, 0), path));
        Assert.Equal(2, path.Corners.Count);
    }

    [Fact]
    public void NavAgentIsOnTheMeshOnceItsOwnObstacleIsRemoved()
    {
        var agent = CreateAgent(Vector3.Zero);
        agent.Enabled = false;
        var obstacle = AddCarvingObstacle(agent.SceneObject);
        // Confirms that the obstacle has cut away the mesh under the agent; otherwise the check at
        // the end would prove nothing.
        Assert.False(Navigation.NearestPoint(Vector3.Zero, 0.1f, Navigation.AllAreas, out _));

        obstacle.Destroy();
        // Enabled only after the obstacle is gone, when there is mesh to stand on again. No frame
        // runs in between, so the mesh must be up to date at once.
        agent.Enabled = true;
        Assert.True(agent.IsOnMesh);
    }

    [Fact]
    public void NavAgentsInACrowdNeverGetStuck() => Wander(120);

    /// <summary>
    /// The positions must be equal to the last bit, so avoidance and path finding may not depend on
    /// real time or on an unstable order.
    /// </summary>
    [Fact]
    public void NavAgentsInACrowdWalkTheSameWaysInEachRun() => Assert.Equal(Wander(30), Wander(30));

    /// <summary>Lets 25 agents walk between random points among 30 obstacles, checks that none gets stuck, and returns where they end.</summary>
    private List<Vector3> Wander(float seconds)
    {
        var random = new Random(3);
        var crowd = new SceneObject("crowd");
        for (var i = 0; i < 30; i++)
            AddObstacle(crowd, random);
        // The list is needed for more than its index: a bare Select would run AddAgent again on
        // every pass, creating further agents and drawing further random numbers.
        var agents = Enumerable.Range(0, 25).Select(_ => AddAgent(crowd, random)).ToList();
        var secondsWithoutProgress = new float[agents.Count];
        var positions = agents.Select(static agent => agent.Transform.Position).ToArray();
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            for (var i = 0; i < agents.Count; i++)
            {
                if (agents[i].RemainingDistance == 0)
                    agents[i].Destination = TestGround.RandomPoint(random);
                secondsWithoutProgress[i] += 1 / 60f;
                // Only a distance of half a metre from the last noted position counts as progress
                // and restarts the clock. Reaching a goal does not, so an agent that trembles on
                // the spot fails after 5 seconds.
                if (Vector3.Distance(positions[i], agents[i].Transform.Position) < 0.5f)
                {
                    Assert.True(secondsWithoutProgress[i] < 5, $"Agent {i} is stuck at {positions[i]}.");
                }
                else
                {
                    secondsWithoutProgress[i] = 0;
                    positions[i] = agents[i].Transform.Position;
                }
            }

            Host.Step();
        }

        var ends = agents.ConvertAll(static agent => agent.Transform.Position);
        // Removes the obstacles and agents along with their parent; left in place, they would
        // stand in the way of a second run in the same test.
        crowd.Destroy();
        return ends;
    }

    private static void AddObstacle(SceneObject crowd, Random random)
    {
        var obstacle = new SceneObject("obstacle");
        obstacle.Transform.SetParent(crowd.Transform);
        obstacle.Transform.Position = TestGround.RandomPoint(random);
        obstacle.Add<NavObstacle>().Carves = true;
    }

    private static NavObstacle AddCarvingObstacle(SceneObject sceneObject)
    {
        var obstacle = sceneObject.Add<NavObstacle>();
        obstacle.Carves = true;
        // Makes the hole appear without waiting for the obstacle to come to rest, as some tests
        // look for a path before any frame has run.
        obstacle.CarvesOnlyAtRest = false;
        return obstacle;
    }

    private static NavAgent AddAgent(SceneObject crowd, Random random)
    {
        // A random point may lie in a hole, so the agent starts at the nearest point on the mesh,
        // without a limit on the distance.
        Navigation.NearestPoint(TestGround.RandomPoint(random), float.MaxValue, Navigation.AllAreas, out var start);
        var agent = CreateAgent(start);
        agent.Transform.SetParent(crowd.Transform);
        agent.FindsNewPaths = false;
        return agent;
    }

    private static NavAgent CreateAgent(Vector3 position)
    {
        var sceneObject = new SceneObject("agent");
        // Set before the agent is added, so that the component begins at this position.
        sceneObject.Transform.Position = position;
        var agent = sceneObject.Add<NavAgent>();
        agent.Radius = 0.3f;
        return agent;
    }
}
