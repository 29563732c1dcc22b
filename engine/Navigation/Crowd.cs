using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Advances all agents by one frame along their paths, avoiding each other and staying on the navmesh.</summary>
internal sealed class Crowd
{
    /// <summary>How fast an agent changes its direction, in radians a second.</summary>
    private const float TurnRate = 10.5f;

    /// <summary>The lowest speed in a bend, in metres a second.</summary>
    private const float CreepSpeed = 0.1f;

    /// <summary>An agent that others have held up for this many seconds ignores them for as long again, to get through.</summary>
    private const float Patience = 1.2f;

    /// <summary>How far an agent can be pushed off the navmesh and still return to it.</summary>
    private const float Reach = 1;

    /// <summary>The distance in metres within which an agent has reached a corner of its path.</summary>
    private const float CornerTolerance = 0.01f;

    private readonly Avoidance _avoidance = new();

    public void Move(ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles, float seconds)
    {
        foreach (var agent in agents)
        {
            var member = agent.CrowdState;
            member.Position = GroundOutline.Flat(agent.Transform.Position);
            member.Velocity = GroundOutline.Flat(agent.Velocity);
            member.PreferredVelocity = default;
        }

        foreach (var agent in agents)
        {
            if (agent.IsUnderWay || agent.Velocity != default)
                Move(agent, agents, obstacles, seconds);
        }
    }

    private void Move(NavAgent agent, ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles, float seconds)
    {
        var position = agent.Transform.Position;
        var ground = NavigationModule.Current.GroundAt(position, Reach, agent.AreaMask, out var below);
        if (ground == null)
        {
            agent.Velocity = default;
            return;
        }

        var member = agent.CrowdState;
        if (agent.IsUnderWay && !agent.IsStopped)
        {
            Follow(agent, ground, seconds);
            if (agent.IsUnderWay && IsTakenEnd(agent, agents))
                agent.Arrive();
            member.PreferredVelocity = Wish(agent);
        }

        var velocity = member.PreferredVelocity;
        if (velocity != default && agent.AvoidanceQuality != NavAvoidance.None && member.BlockedSeconds < Patience)
            velocity = _avoidance.Choose(agent, agents, obstacles);
        velocity = Approach(member.Velocity, velocity, agent, seconds);
        Step(agent, ground, GroundOutline.Flat(below), velocity, seconds);
        NoteDelay(agent, seconds);
    }

    /// <summary>Skips corners once the next is visible, and finds a new path if the agent is pushed out of sight of them all.</summary>
    private static void Follow(NavAgent agent, NavMesh ground, float seconds)
    {
        const float LostSeconds = 0.3f;
        var member = agent.CrowdState;
        if (member.GroundVersion != ground.Version)
        {
            if (member.GroundVersion >= 0 && agent.FindsNewPaths)
                agent.FindNewPath();
            member.GroundVersion = ground.Version;
        }

        // From exactly on a corner, rounding can hide the next one, and the agent would stand there for ever.
        while (agent.TryLookAhead(out var corner) && (IsOnCorner(agent) || ground.IsLineWalkable(member.Position, GroundOutline.Flat(corner), agent.AreaMask)))
            agent.PassCorner();
        var inSight = ground.IsLineWalkable(member.Position, GroundOutline.Flat(agent.SteeringTarget), agent.AreaMask);
        member.LostSeconds = inSight ? 0 : member.LostSeconds + seconds;
        if (member.LostSeconds < LostSeconds)
            return;
        agent.FindNewPath();
        member.LostSeconds = 0;
    }

    private static bool IsOnCorner(NavAgent agent) => Vector2.Distance(GroundOutline.Flat(agent.SteeringTarget), agent.CrowdState.Position) < CornerTolerance;

    /// <summary>Whether another agent occupies the destination and this one has reached it.</summary>
    private static bool IsTakenEnd(NavAgent agent, ReadOnlySpan<NavAgent> agents)
    {
        const float Touch = 0.1f;
        var end = GroundOutline.Flat(agent.Destination);
        foreach (var other in agents)
        {
            if (other == agent || other.IsUnderWay || Vector2.Distance(other.CrowdState.Position, end) > other.Radius)
                continue;
            if (Vector2.Distance(other.CrowdState.Position, agent.CrowdState.Position) <= other.Radius + agent.Radius + Touch)
                return true;
        }

        return false;
    }

    /// <summary>Returns the preferred velocity: straight to the next corner, braking to stop at the last.</summary>
    private static Vector2 Wish(NavAgent agent)
    {
        if (!agent.IsUnderWay)
            return default;
        var way = GroundOutline.Flat(agent.SteeringTarget) - agent.CrowdState.Position;
        var distance = way.Length();
        if (distance < 1e-5f)
            return default;
        var braking = MathF.Sqrt(2 * agent.Acceleration * agent.RemainingDistance);
        var speed = MathF.Min(agent.Speed, MathF.Max(braking, agent.Speed * 0.05f));
        return way * (speed / distance);
    }

    /// <summary>Moves a velocity towards a target within this frame's acceleration and turn limits.</summary>
    private static Vector2 Approach(Vector2 now, Vector2 wanted, NavAgent agent, float seconds)
    {
        var speed = now.Length();
        var wantedSpeed = wanted.Length();
        var change = MathF.Min(agent.Acceleration * seconds, float.MaxValue);
        var newSpeed = Math.Clamp(wantedSpeed, speed - change, speed + change);
        if (wantedSpeed == 0)
            return speed == 0 ? default : now * (newSpeed / speed);
        var direction = wanted / wantedSpeed;

        // A target inside the tightest possible bend would be circled for ever, so that close the agent turns on the spot.
        var distance = Vector2.Distance(GroundOutline.Flat(agent.SteeringTarget), agent.CrowdState.Position);
        if (speed < 0.05f || distance < 2 * CreepSpeed / TurnRate)
            return direction * newSpeed;

        now /= speed;
        var angle = MathF.Atan2(GroundTriangle.Cross(now, direction), Vector2.Dot(now, direction));
        var turn = Math.Clamp(angle, -TurnRate * seconds, TurnRate * seconds);
        if (turn != angle)
        {
            now = Vector2.Transform(now, Matrix3x2.CreateRotation(turn));
            // Slow enough for the bend to lead to the corner and not round it.
            return now * MathF.Min(newSpeed, MathF.Max(TurnRate * distance / 2, CreepSpeed));
        }

        return direction * newSpeed;
    }

    private static void Step(NavAgent agent, NavMesh ground, Vector2 below, Vector2 velocity, float seconds)
    {
        var member = agent.CrowdState;
        if (velocity == default)
        {
            agent.Velocity = default;
            return;
        }

        if (agent.IsOnLastLeg && !agent.IsStopped && IsReached(agent, velocity * seconds))
        {
            var end = agent.Destination;
            agent.Transform.Position = end;
            agent.Arrive();
            return;
        }

        var place = member.Position + velocity * seconds;
        ground.Find(place, agent.AreaMask, Reach * 2, out var allowed);
        // An agent that was placed off the navmesh walks back instead of snapping.
        if (Vector2.DistanceSquared(member.Position, below) < 1e-6f)
            place = allowed;
        var moved = place - member.Position;
        if (moved == default)
        {
            agent.Velocity = default;
            return;
        }

        agent.Transform.Position = ground.OnGround(place);
        agent.Velocity = new Vector3(moved.X, 0, moved.Y) / seconds;
        if (agent.TurnsItself)
            Turn(agent, moved, seconds);
    }

    private static bool IsReached(NavAgent agent, Vector2 step)
    {
        var way = GroundOutline.Flat(agent.Destination) - agent.CrowdState.Position;
        return way.Length() <= MathF.Max(step.Length(), 0.005f) && Vector2.Dot(way, step) >= 0;
    }

    private static void Turn(NavAgent agent, Vector2 way, float seconds)
    {
        var forward = agent.Transform.Forward;
        var now = MathF.Atan2(forward.X, forward.Z);
        var turn = MathF.IEEERemainder(MathF.Atan2(way.X, way.Y) - now, MathF.Tau);
        var most = agent.TurnSpeed * MathF.PI / 180 * seconds;
        var yaw = now + Math.Clamp(turn, -most, most);
        agent.Transform.Forward = new Vector3(MathF.Sin(yaw), 0, MathF.Cos(yaw));
    }

    private static void NoteDelay(NavAgent agent, float seconds)
    {
        var member = agent.CrowdState;
        var wish = member.PreferredVelocity.Length();
        var isHeld = wish > 0 && agent.Velocity.Length() < wish * 0.3f;
        if (!isHeld || member.BlockedSeconds >= Patience)
        {
            member.BlockedSeconds = MathF.Max(0, member.BlockedSeconds - seconds);
            return;
        }

        member.BlockedSeconds += seconds;
        // The surplus is the time for which the agent now ignores the others.
        if (member.BlockedSeconds >= Patience)
            member.BlockedSeconds = Patience * 2;
    }
}
