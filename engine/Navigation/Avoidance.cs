using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Chooses the velocity closest to an agent's preferred one that avoids imminent collisions.</summary>
internal sealed class Avoidance
{
    /// <summary>Collisions farther ahead than this don't matter yet.</summary>
    private const float Horizon = 1.6f;

    private const float SeeingDistance = 5;

    // Try slightly to the right first, so that two approaching agents pass on the same side.
    private static readonly float[] Angles = [0, -0.25f, 0.25f, -0.5f, 0.5f, -0.8f, 0.8f, -1.2f, 1.2f, -1.7f, 1.7f];
    private static readonly float[] Speeds = [1, 0.5f];

    // Only the nearest neighbours are considered.
    private readonly (Vector2 Offset, Vector2 Velocity, float Radius, bool GivesWay)[] _others =
        new (Vector2, Vector2, float, bool)[12];

    private int _count;

    public Vector2 Choose(NavAgent agent, ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles)
    {
        Collect(agent, agents, obstacles);
        var wish = agent.CrowdState.PreferredVelocity;
        var now = agent.CrowdState.Velocity;
        if (_count == 0 || Danger(wish, now) == 0)
            return wish;

        var best = Vector2.Zero;
        var least = 1 + Danger(default, now);
        var length = wish.Length();
        foreach (var speed in Speeds)
        {
            foreach (var angle in Angles)
            {
                var (sin, cos) = MathF.SinCos(angle);
                var candidate = new Vector2(wish.X * cos - wish.Y * sin, wish.X * sin + wish.Y * cos) * speed;
                var price = Vector2.Distance(candidate, wish) / length;
                if (price >= least)
                    continue;
                price += Danger(candidate, now);
                if (price >= least)
                    continue;
                least = price;
                best = candidate;
            }
        }

        return best;
    }

    private void Collect(NavAgent agent, ReadOnlySpan<NavAgent> agents, ReadOnlySpan<NavObstacle> obstacles)
    {
        _count = 0;
        var place = agent.CrowdState.Position;
        foreach (var other in agents)
        {
            var isWalking = other.IsUnderWay && !other.IsStopped;
            // A moving agent avoids only higher-priority agents and stationary ones.
            if (other == agent || (isWalking && other.AvoidancePriority > agent.AvoidancePriority))
                continue;
            Add(other.CrowdState.Position - place, other.CrowdState.Velocity, other.Radius + agent.Radius,
                isWalking && other.AvoidancePriority == agent.AvoidancePriority);
        }

        foreach (var obstacle in obstacles)
        {
            if (obstacle.Outline == null && obstacle.SceneObject != agent.SceneObject)
                Add(GroundOutline.Flat(obstacle.Transform.PointToWorld(obstacle.Centre)) - place, default, obstacle.Radius + agent.Radius, false);
        }
    }

    private void Add(Vector2 offset, Vector2 velocity, float radius, bool givesWay)
    {
        var distance = offset.LengthSquared();
        if (distance >= SeeingDistance * SeeingDistance)
            return;
        var place = _count;
        if (_count < _others.Length)
            _count++;
        else if (distance >= _others[place = Farthest()].Offset.LengthSquared())
            return;
        _others[place] = (offset, velocity, radius, givesWay);
    }

    private int Farthest()
    {
        var farthest = 0;
        for (var i = 1; i < _count; i++)
        {
            if (_others[i].Offset.LengthSquared() > _others[farthest].Offset.LengthSquared())
                farthest = i;
        }

        return farthest;
    }

    /// <summary>Returns 0 if the path is clear, and more the sooner a collision would occur.</summary>
    private float Danger(Vector2 velocity, Vector2 now)
    {
        const float Weight = 2;
        var soonest = Horizon;
        for (var i = 0; i < _count; i++)
        {
            ref readonly var other = ref _others[i];
            // Two agents that both give way each take half of the avoidance.
            var approach = other.GivesWay ? 2 * velocity - now - other.Velocity : velocity - other.Velocity;
            soonest = MathF.Min(soonest, TimeToTouch(other.Offset, approach, other.Radius));
        }

        return Weight * (1 - soonest / Horizon);
    }

    private static float TimeToTouch(Vector2 offset, Vector2 approach, float radius)
    {
        var closing = Vector2.Dot(offset, approach);
        if (closing <= 0)
            return float.PositiveInfinity;
        var apart = offset.LengthSquared() - radius * radius;
        if (apart <= 0)
            return 0;
        var speed = approach.LengthSquared();
        var root = closing * closing - speed * apart;
        return root <= 0 ? float.PositiveInfinity : (closing - MathF.Sqrt(root)) / speed;
    }
}
