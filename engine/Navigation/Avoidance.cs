using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Chooses the velocity closest to an agent's preferred one that avoids imminent collisions.</summary>
internal sealed class Avoidance
{
    /// <summary>Collisions that are farther ahead than this are ignored.</summary>
    private const float HorizonSeconds = 1.6f;

    /// <summary>Agents and obstacles that are farther away than this, in metres, are ignored.</summary>
    private const float MaxNeighbourMetres = 5;

    /// <summary>The maximum number of agents and obstacles that are considered: the nearest ones.</summary>
    private const int MaxNeighbours = 12;

    /// <summary>The directions to try, in radians from the preferred one. Right comes first, so that approaching agents pass on the same side.</summary>
    private static readonly float[] Angles = [0, -0.25f, 0.25f, -0.5f, 0.5f, -0.8f, 0.8f, -1.2f, 1.2f, -1.7f, 1.7f];

    /// <summary>The speeds to try, as fractions of the preferred one.</summary>
    private static readonly float[] Speeds = [1, 0.5f];

    private readonly (Vector2 Offset, Vector2 Velocity, float Radius, bool SharesAvoidance)[] _neighbours =
        new (Vector2, Vector2, float, bool)[MaxNeighbours];

    private int _count;

    /// <summary>Returns the velocity at which the agent should walk.</summary>
    public Vector2 Choose(NavAgent agent, ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles)
    {
        Collect(agent, agents, obstacles);
        var preferred = agent.CrowdState.PreferredVelocity;
        var current = agent.CrowdState.Velocity;
        if (_count == 0 || CollisionCost(preferred, current) == 0)
            return preferred;

        // Standing still is the alternative to all candidates.
        var best = Vector2.Zero;
        var lowestCost = 1 + CollisionCost(default, current);
        var length = preferred.Length();
        foreach (var speed in Speeds)
        {
            foreach (var angle in Angles)
            {
                var (sin, cos) = MathF.SinCos(angle);
                var candidate = new Vector2(preferred.X * cos - preferred.Y * sin, preferred.X * sin + preferred.Y * cos) * speed;
                var cost = Vector2.Distance(candidate, preferred) / length;
                if (cost >= lowestCost)
                    continue;
                cost += CollisionCost(candidate, current);
                if (cost >= lowestCost)
                    continue;
                lowestCost = cost;
                best = candidate;
            }
        }

        return best;
    }

    private void Collect(NavAgent agent, ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles)
    {
        _count = 0;
        var position = agent.CrowdState.Position;
        foreach (var other in agents)
        {
            var isWalking = other.IsUnderWay && !other.IsStopped;
            // An agent avoids stationary agents, and moving ones of the same or a higher priority, which has a lower number.
            if (other == agent || (isWalking && other.AvoidancePriority > agent.AvoidancePriority))
                continue;
            var sharesAvoidance = isWalking && other.AvoidancePriority == agent.AvoidancePriority;
            Add(other.CrowdState.Position - position, other.CrowdState.Velocity, other.Radius + agent.Radius, sharesAvoidance);
        }

        foreach (var obstacle in obstacles)
        {
            // Agents walk around carved obstacles by themselves.
            if (obstacle.Outline != null || obstacle.SceneObject == agent.SceneObject)
                continue;
            var (centre, radius) = obstacle.BoundingCircle;
            Add(centre - position, default, radius + agent.Radius, sharesAvoidance: false);
        }
    }

    private void Add(Vector2 offset, Vector2 velocity, float radius, bool sharesAvoidance)
    {
        var distanceSquared = offset.LengthSquared();
        if (distanceSquared >= MaxNeighbourMetres * MaxNeighbourMetres)
            return;
        var neighbour = (offset, velocity, radius, sharesAvoidance);
        if (_count < MaxNeighbours)
        {
            _neighbours[_count++] = neighbour;
            return;
        }

        var farthest = IndexOfFarthest();
        if (distanceSquared < _neighbours[farthest].Offset.LengthSquared())
            _neighbours[farthest] = neighbour;
    }

    private int IndexOfFarthest()
    {
        var farthest = 0;
        for (var i = 1; i < _count; i++)
        {
            if (_neighbours[i].Offset.LengthSquared() > _neighbours[farthest].Offset.LengthSquared())
                farthest = i;
        }

        return farthest;
    }

    /// <summary>Returns the cost of the first collision at a velocity: 0 if there is none, and more the sooner it occurs.</summary>
    private float CollisionCost(Vector2 velocity, Vector2 currentVelocity)
    {
        // For comparison: standing still costs 1.
        const float ImmediateCollisionCost = 2;
        var soonest = HorizonSeconds;
        for (var i = 0; i < _count; i++)
        {
            ref readonly var other = ref _neighbours[i];
            // Two agents that avoid each other each do half of it.
            var approach = other.SharesAvoidance ? 2 * velocity - currentVelocity - other.Velocity : velocity - other.Velocity;
            soonest = MathF.Min(soonest, TimeToTouch(other.Offset, approach, other.Radius));
        }

        return ImmediateCollisionCost * (1 - soonest / HorizonSeconds);
    }

    /// <summary>Returns the seconds until two circles touch.</summary>
    /// <param name="offset">The position of the other circle's centre.</param>
    /// <param name="approach">The velocity towards the other circle.</param>
    /// <param name="radius">The sum of both radii.</param>
    private static float TimeToTouch(Vector2 offset, Vector2 approach, float radius)
    {
        var closing = Vector2.Dot(offset, approach);
        if (closing <= 0)
            return float.PositiveInfinity;
        var clearance = offset.LengthSquared() - radius * radius;
        if (clearance <= 0)
            return 0;
        var speedSquared = approach.LengthSquared();
        var root = closing * closing - speedSquared * clearance;
        return root <= 0 ? float.PositiveInfinity : (closing - MathF.Sqrt(root)) / speedSquared;
    }
}
