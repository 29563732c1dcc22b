using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Moves all agents along their paths, so that they avoid each other and stay on the navmesh.</summary>
internal sealed class Crowd
{
    /// <summary>The maximum rate at which an agent changes its direction, in radians per second.</summary>
    private const float TurnRadiansPerSecond = 10.5f;

    /// <summary>The minimum speed in a tight bend, in metres per second.</summary>
    private const float MinBendMetresPerSecond = 0.1f;

    /// <summary>An agent that has been blocked for this long ignores other agents and obstacles for the same time, to get through.</summary>
    private const float MaxBlockedSeconds = 1.2f;

    /// <summary>The distance in metres at which an agent has reached a corner of its path.</summary>
    private const float CornerToleranceMetres = 0.01f;

    /// <summary>The distance in metres at which an agent has reached its destination.</summary>
    private const float ArrivalToleranceMetres = 0.005f;

    /// <summary>The fraction of its speed below which an agent does not brake, so that it arrives.</summary>
    private const float MinBrakingFraction = 0.05f;

    /// <summary>The speed below which an agent turns on the spot, in metres per second.</summary>
    private const float StandingMetresPerSecond = 0.05f;

    /// <summary>An agent counts as blocked if it moves at less than this fraction of its preferred speed.</summary>
    private const float BlockedFraction = 0.3f;

    private readonly Avoidance _avoidance = new();

    /// <summary>Advances all agents by a time.</summary>
    public void Move(ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles, float seconds)
    {
        foreach (var agent in agents)
        {
            var state = agent.CrowdState;
            state.Position = GroundOutline.Flat(agent.Transform.Position);
            state.Velocity = GroundOutline.Flat(agent.Velocity);
            state.PreferredVelocity = default;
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
        var ground = NavigationModule.Current.GroundAt(position, NavMesh.MaxDistanceMetres, agent.AreaMask, out var below);
        if (ground == null)
        {
            agent.Velocity = default;
            return;
        }

        var state = agent.CrowdState;
        if (agent.IsUnderWay && !agent.IsStopped)
        {
            FollowPath(agent, ground, seconds);
            if (agent.IsUnderWay && IsDestinationOccupied(agent, agents))
                agent.Arrive();
            state.PreferredVelocity = PreferredVelocity(agent);
        }

        var velocity = state.PreferredVelocity;
        var avoidsOthers = agent.AvoidanceQuality != NavAvoidance.None && state.PassingSeconds == 0;
        if (velocity != default && avoidsOthers && !IsAboutToArrive(agent, seconds))
            velocity = _avoidance.Choose(agent, agents, obstacles);
        velocity = Accelerate(state.Velocity, velocity, agent, seconds);
        Step(agent, ground, GroundOutline.Flat(below), velocity, seconds);
        UpdateBlockedTime(agent, seconds);
    }

    /// <summary>Skips a corner once the next one is in direct reach. Finds a new path if the navmesh has changed or the agent was pushed off its way.</summary>
    private static void FollowPath(NavAgent agent, NavMesh ground, float seconds)
    {
        const float MaxLostSeconds = 0.3f;
        var state = agent.CrowdState;
        if (state.GroundVersion != ground.Version)
        {
            if (state.GroundVersion >= 0 && agent.FindsNewPaths)
                agent.FindNewPath();
            state.GroundVersion = ground.Version;
        }

        while (agent.TryLookAhead(out var corner) && CanPassCorner(agent, ground, corner))
            agent.PassCorner();
        var isInSight = ground.IsLineWalkable(state.Position, GroundOutline.Flat(agent.SteeringTarget), agent.AreaMask);
        state.LostSeconds = isInSight ? 0 : state.LostSeconds + seconds;
        if (state.LostSeconds < MaxLostSeconds)
            return;
        agent.FindNewPath();
        state.LostSeconds = 0;
    }

    private static bool CanPassCorner(NavAgent agent, NavMesh ground, Vector3 nextCorner)
    {
        var position = agent.CrowdState.Position;
        // If the agent is exactly on a corner, rounding errors can hide the next one, and it would stand there for ever.
        return Vector2.Distance(GroundOutline.Flat(agent.SteeringTarget), position) < CornerToleranceMetres
            || ground.IsLineWalkable(position, GroundOutline.Flat(nextCorner), agent.AreaMask);
    }

    /// <summary>Whether another agent stands on the destination, and this one has reached that agent.</summary>
    private static bool IsDestinationOccupied(NavAgent agent, ReadOnlySpan<NavAgent> agents)
    {
        const float TouchToleranceMetres = 0.1f;
        var end = GroundOutline.Flat(agent.Destination);
        foreach (var other in agents)
        {
            if (other == agent || other.IsUnderWay || Vector2.Distance(other.CrowdState.Position, end) > other.Radius)
                continue;
            if (Vector2.Distance(other.CrowdState.Position, agent.CrowdState.Position) <= other.Radius + agent.Radius + TouchToleranceMetres)
                return true;
        }

        return false;
    }

    /// <summary>Whether the agent is at most two frames away from its destination.</summary>
    /// <remarks>Avoiding a neighbour there could lead it from one side of its destination to the other and back for ever.</remarks>
    private static bool IsAboutToArrive(NavAgent agent, float seconds) =>
        agent.IsOnLastLeg && agent.RemainingDistance <= 2 * agent.CrowdState.PreferredVelocity.Length() * seconds;

    /// <summary>Returns the preferred velocity: straight to the next corner, braking to stop at the last.</summary>
    private static Vector2 PreferredVelocity(NavAgent agent)
    {
        if (!agent.IsUnderWay)
            return default;
        var offset = GroundOutline.Flat(agent.SteeringTarget) - agent.CrowdState.Position;
        var distance = offset.Length();
        if (distance < 1e-5f)
            return default;
        // The fastest speed from which the agent can stop at its destination.
        var brakingSpeed = MathF.Sqrt(2 * agent.Acceleration * agent.RemainingDistance);
        var speed = MathF.Min(agent.Speed, MathF.Max(brakingSpeed, agent.Speed * MinBrakingFraction));
        return offset * (speed / distance);
    }

    /// <summary>Moves a velocity towards a target within this frame's acceleration and turn limits.</summary>
    private static Vector2 Accelerate(Vector2 velocity, Vector2 target, NavAgent agent, float seconds)
    {
        var speed = velocity.Length();
        var targetSpeed = target.Length();
        var maxChange = agent.Acceleration * seconds;
        var newSpeed = Math.Clamp(targetSpeed, speed - maxChange, speed + maxChange);
        if (targetSpeed == 0)
            return speed == 0 ? default : velocity * (newSpeed / speed);
        var targetDirection = target / targetSpeed;

        // An agent would circle for ever around a corner inside its tightest bend, so it turns on the spot near the corner.
        var distance = Vector2.Distance(GroundOutline.Flat(agent.SteeringTarget), agent.CrowdState.Position);
        if (speed < StandingMetresPerSecond || distance < 2 * MinBendMetresPerSecond / TurnRadiansPerSecond)
            return targetDirection * newSpeed;

        var direction = velocity / speed;
        var angle = MathF.Atan2(GroundTriangle.Cross(direction, targetDirection), Vector2.Dot(direction, targetDirection));
        // The wall can prevent the turn. Without braking, the agent would run on along it in the wrong direction.
        if (agent.CrowdState.IsAlongWall && MathF.Abs(angle) > MathF.PI / 2)
            newSpeed = MathF.Max(0, speed - maxChange);
        var turn = Math.Clamp(angle, -TurnRadiansPerSecond * seconds, TurnRadiansPerSecond * seconds);
        if (turn == angle)
            return targetDirection * newSpeed;
        // Slow down enough for the bend to lead to the corner and not around it.
        var bendSpeed = MathF.Max(TurnRadiansPerSecond * distance / 2, MinBendMetresPerSecond);
        return Vector2.Transform(direction, Matrix3x2.CreateRotation(turn)) * MathF.Min(newSpeed, bendSpeed);
    }

    private static void Step(NavAgent agent, NavMesh ground, Vector2 below, Vector2 velocity, float seconds)
    {
        var state = agent.CrowdState;
        // Checked first, because an agent that stands a rounding error away from its destination has no velocity.
        if (agent.IsOnLastLeg && !agent.IsStopped && IsReached(agent, velocity * seconds))
        {
            agent.Transform.Position = agent.Destination;
            agent.Arrive();
            return;
        }

        if (velocity == default)
        {
            agent.Velocity = default;
            return;
        }

        var position = state.Position + velocity * seconds;
        ground.Find(position, agent.AreaMask, NavMesh.MaxDistanceMetres * 2, out var positionOnMesh);
        state.IsAlongWall = Vector2.DistanceSquared(position, positionOnMesh) > 1e-8f;
        // Keep an agent on the navmesh, but let one that was placed outside walk back instead of jumping.
        if (Vector2.DistanceSquared(state.Position, below) < 1e-6f)
            position = positionOnMesh;
        var moved = position - state.Position;
        if (moved == default)
        {
            agent.Velocity = default;
            return;
        }

        agent.Transform.Position = ground.OnGround(position);
        agent.Velocity = new Vector3(moved.X, 0, moved.Y) / seconds;
        if (agent.TurnsItself)
            Turn(agent, moved, seconds);
    }

    private static bool IsReached(NavAgent agent, Vector2 step)
    {
        var offset = GroundOutline.Flat(agent.Destination) - agent.CrowdState.Position;
        return offset.Length() <= MathF.Max(step.Length(), ArrivalToleranceMetres) && Vector2.Dot(offset, step) >= 0;
    }

    private static void Turn(NavAgent agent, Vector2 direction, float seconds)
    {
        const float DegreesPerSecond = 600;
        var forward = agent.Transform.Forward;
        var currentYaw = MathF.Atan2(forward.X, forward.Z);
        var turn = MathF.IEEERemainder(MathF.Atan2(direction.X, direction.Y) - currentYaw, MathF.Tau);
        var maxTurn = float.DegreesToRadians(DegreesPerSecond) * seconds;
        var yaw = currentYaw + Math.Clamp(turn, -maxTurn, maxTurn);
        agent.Transform.Forward = new Vector3(MathF.Sin(yaw), 0, MathF.Cos(yaw));
    }

    private static void UpdateBlockedTime(NavAgent agent, float seconds)
    {
        var state = agent.CrowdState;
        state.PassingSeconds = MathF.Max(0, state.PassingSeconds - seconds);
        var preferredSpeed = state.PreferredVelocity.Length();
        var isBlocked = preferredSpeed > 0 && agent.Velocity.Length() < preferredSpeed * BlockedFraction;
        if (!isBlocked)
        {
            state.BlockedSeconds = MathF.Max(0, state.BlockedSeconds - seconds);
            return;
        }

        state.BlockedSeconds += seconds;
        if (state.BlockedSeconds < MaxBlockedSeconds)
            return;
        state.BlockedSeconds = 0;
        state.PassingSeconds = MaxBlockedSeconds;
    }
}
