/*
 * Checks how navigation agents walk, brake, avoid each other and find paths on a flat square of
 * ground. Each test has its own engine host, which must exist before the ground is built and is
 * disposed afterwards. Tests place agents with Walker, set a destination and advance the host
 * frame by frame, 60 frames to a second, before they read position, velocity and remaining
 * distance. The crowd test runs one seeded simulation twice and compares the end positions.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Movement;

public sealed class AgentTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so the host is there when the ground is
    /// created.
    /// </summary>
    private readonly EngineHost _host = new(new EngineOptions());

    public AgentTests() => GroundTests.Ground(GroundTests.Square(20));

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// With float.MaxValue the agent can reach any velocity within a single frame; the lower values
    /// make it speed up and brake over many.
    /// </summary>
    [Theory]
    [InlineData(8)]
    [InlineData(2)]
    [InlineData(float.MaxValue)]
    public void AWalkEndsExactlyOnItsMark(float acceleration)
    {
        var agent = Walker(Vector3.Zero);
        agent.Acceleration = acceleration;
        var goal = new Vector3(6, 0, 3);
        agent.Destination = goal;
        Assert.True(agent.HasPath);
        Assert.Equal(goal.Length(), agent.RemainingDistance, 0.01f);

        var fastest = 0f;
        var last = float.PositiveInfinity;
        // Allows 10 seconds for about 6.7 metres. The loop ends early on arrival, so the check for
        // a shrinking distance does not apply to frames in which the agent already stands.
        for (var i = 0; i < 600 && agent.RemainingDistance > 0; i++)
        {
            Assert.True(agent.RemainingDistance < last, "The way gets shorter with every frame.");
            last = agent.RemainingDistance;
            _host.Step();
            fastest = MathF.Max(fastest, agent.Velocity.Length());
        }

        Assert.Equal(agent.Destination, agent.Transform.Position);
        Assert.Equal(0, agent.RemainingDistance);
        Assert.Equal(Vector3.Zero, agent.Velocity);
        // The lower bound proves that the agent really got up to speed, the upper one that it did
        // not overshoot beyond rounding.
        Assert.InRange(fastest, agent.Speed * 0.9f, agent.Speed * 1.001f);
        Assert.True(agent.HasPath, "Only clearing ends a path.");
        agent.ClearPath();
        Assert.False(agent.HasPath);
    }

    [Fact]
    public void AnAgentThatCreepsPastItsGoalDoesNotCircleIt()
    {
        var agent = Walker(Vector3.Zero);
        agent.Destination = new Vector3(0.0095f, 0, 0);
        // The push is at right angles to the goal and moves the agent about 1.7 millimetres a
        // frame, so it drifts past a goal less than a centimetre away. Steering that only turned
        // the velocity could orbit there for ever.
        agent.Velocity = new Vector3(0, 0, 0.1f);
        Steps(60);
        Assert.Equal(0, agent.RemainingDistance);
    }

    [Fact]
    public void ANewPathKeepsTheVelocityAndStoppingBrakes()
    {
        var agent = Walker(Vector3.Zero);
        agent.Destination = new Vector3(15, 0, 0);
        Steps(60);
        var velocity = agent.Velocity;
        agent.Destination = new Vector3(15, 0, 1);
        Assert.Equal(velocity, agent.Velocity);

        agent.IsStopped = true;
        _host.Step();
        // One frame of braking takes a sixtieth of the acceleration off the speed, so stopping is
        // gradual.
        Assert.Equal(velocity.Length() - agent.Acceleration / 60, agent.Velocity.Length(), 0.01f);
        agent.Acceleration = float.MaxValue;
        // Read before the next frame: with unlimited braking the agent must stop before it moves,
        // so not even one more frame of travel is allowed. The path stays, as the remaining
        // distance shows.
        var place = agent.Transform.Position;
        Steps(2);
        Assert.Equal(Vector3.Zero, agent.Velocity);
        Assert.Equal(place, agent.Transform.Position);
        Assert.True(agent.RemainingDistance > 0);
    }

    [Fact]
    public void WhatCodeWritesCounts()
    {
        var agent = Walker(Vector3.Zero);
        // Five metres above the ground the agent is off the mesh. The frame must neither pull it
        // back down nor let it find a path.
        agent.Transform.Position = new Vector3(1, 5, 1);
        _host.Step();
        Assert.Equal(new Vector3(1, 5, 1), agent.Transform.Position);
        Assert.False(agent.IsOnMesh);
        Assert.False(agent.FindPath(Vector3.Zero, new NavPath()));

        agent.Enabled = false;
        agent.Warp(new Vector3(3, 0, 3));
        Assert.Equal(new Vector3(3, 0, 3), agent.Transform.Position);
        Assert.False(agent.IsOnMesh, "Who is switched off walks nowhere.");
        agent.Enabled = true;
        agent.Destination = new Vector3(300, 0, 3);
        // The ground reaches to 20 and the mesh ends 0.2 metres before it, so a destination far
        // outside is moved to 19.8.
        Assert.Equal(19.8f, agent.Destination.X, 0.001f);
        agent.Warp(new Vector3(float.NaN, 0, 0));
        Assert.Equal(new Vector3(3, 0, 3), agent.Transform.Position);
    }

    [Fact]
    public void AnEndOnWhichSomebodyStandsIsReachedAtTouchingDistance()
    {
        var friend = Walker(new Vector3(5, 0, 0));
        var agent = Walker(Vector3.Zero);
        agent.Destination = friend.Transform.Position;
        Steps(240);
        Assert.Equal(0, agent.RemainingDistance);
        // Two radii of 0.3 touch at 0.6 metres. The goal is the friend's own centre and can't be
        // reached, so arriving means stopping about there without pushing the friend away.
        Assert.InRange(Vector3.Distance(agent.Transform.Position, friend.Transform.Position), 0.5f, 0.8f);
        Assert.Equal(new Vector3(5, 0, 0), friend.Transform.Position);
    }

    [Fact]
    public void EverybodyGivesWayToThePlayer()
    {
        var player = Walker(new Vector3(-6, 0, 0));
        // The lower number has precedence. The player must keep to its line, with Z at 0, so the
        // whole detour falls to the other agent.
        player.AvoidancePriority = 0;
        var other = Walker(new Vector3(6, 0, 0));
        player.Destination = new Vector3(6, 0, 0);
        other.Destination = new Vector3(-6, 0, 0);
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < 300; i++)
        {
            _host.Step();
            Assert.Equal(0, player.Transform.Position.Z, 0.001f);
            nearest = MathF.Min(nearest, Vector3.Distance(player.Transform.Position, other.Transform.Position));
        }

        Assert.True(nearest > 0.55f, $"They came as near as {nearest} m.");
        Assert.Equal(0, other.RemainingDistance);
    }

    [Fact]
    public void AFriendWhoStandsStillIsWalkedRoundAndLetsOthersThroughAgain()
    {
        var friend = Walker(Vector3.Zero);
        friend.Enabled = false;
        var obstacle = friend.SceneObject.Add<NavObstacle>();
        obstacle.Carves = true;
        obstacle.CarvesOnlyAtRest = false;
        var agent = Walker(new Vector3(-4, 0, 0.01f));
        var path = new NavPath();
        Assert.True(agent.FindPath(new Vector3(4, 0, 0), path));
        // A straight path has two corners, its start and its end, so a third proves a detour. No
        // frame is stepped in between, so both the hole and its removal must show in the next
        // FindPath.
        Assert.True(path.Corners.Count > 2);

        obstacle.Destroy();
        friend.Enabled = true;
        Assert.True(friend.IsOnMesh);
        Assert.True(agent.FindPath(new Vector3(4, 0, 0), path));
        Assert.Equal(2, path.Corners.Count);
    }

    [Fact]
    public void WandererNeverGetsStuckNorDifferFromRunToRun()
    {
        Assert.Equal(Wander(120), Wander(120));
    }

    /// <summary>Lets 25 children walk about among 30 things for some time.</summary>
    private List<Vector3> Wander(float seconds)
    {
        // The fixed seed makes both runs draw the same numbers. The order of the draws matters as
        // well, so another call to the generator changes everything after it.
        var random = new Random(3);
        var crowd = new SceneObject("crowd");
        for (var i = 0; i < 30; i++)
        {
            var thing = new SceneObject("thing");
            thing.Transform.SetParent(crowd.Transform);
            thing.Transform.Position = Anywhere(random);
            thing.Add<NavObstacle>().Carves = true;
        }

        var agents = new List<NavAgent>();
        for (var i = 0; i < 25; i++)
        {
            // Moves the random place to the nearest point of the mesh, however far away that is.
            Navigation.NearestPoint(Anywhere(random), float.MaxValue, -1, out var start);
            var agent = Walker(start);
            agent.Transform.SetParent(crowd.Transform);
            agent.FindsNewPaths = false;
            agents.Add(agent);
        }

        var since = new float[agents.Count];
        var places = agents.Select(static agent => agent.Transform.Position).ToArray();
        for (var time = 0f; time < seconds; time += 1 / 60f)
        {
            for (var i = 0; i < agents.Count; i++)
            {
                if (agents[i].RemainingDistance == 0)
                    agents[i].Destination = Anywhere(random);
                // Counts the time since the agent was last half a metre from its noted place.
                // Walking to and fro within that radius therefore counts as stuck after 5 seconds,
                // or 300 frames.
                since[i] += 1 / 60f;
                if (Vector3.Distance(places[i], agents[i].Transform.Position) < 0.5f)
                    Assert.True(since[i] < 5, $"Child {i} is stuck at {places[i]}.");
                else
                {
                    since[i] = 0;
                    places[i] = agents[i].Transform.Position;
                }
            }

            _host.Step();
        }

        var ends = agents.ConvertAll(static agent => agent.Transform.Position);
        // Obstacles and agents are children of the crowd, so this clears the ground for the next
        // run. The end positions have to be read first.
        crowd.Destroy();
        return ends;
    }

    /// <summary>
    /// Gives -19 up to but not including 19 on both axes, a metre inside the edge of the ground.
    /// </summary>
    private static Vector3 Anywhere(Random random) => new(random.NextSingle() * 38 - 19, 0, random.NextSingle() * 38 - 19);

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            _host.Step();
    }

    private static NavAgent Walker(Vector3 place)
    {
        var walker = new SceneObject("walker");
        // The position is set before the component is added, so the agent starts out there and not
        // at the origin.
        walker.Transform.Position = place;
        var agent = walker.Add<NavAgent>();
        agent.Radius = 0.3f;
        return agent;
    }
}
