using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Walks its object over the walkable ground, round others and up to the end of its path.</summary>
/// <remarks>It writes the object's place only while it moves: what code writes counts.</remarks>
public sealed class NavAgent : Component
{
    private readonly NavPath _path = new();
    private readonly float[] _costs = new float[32];
    private int _next;

    public NavAgent() => Array.Fill(_costs, 1);

    /// <summary>The top speed, in metres a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>For speeding up and for braking; the largest float stops the agent at once.</summary>
    public float Acceleration { get; set; } = 8;

    public Vector3 Velocity { get; set; }

    public float Radius { get; set; } = 0.5f;

    public float Height { get; set; } = 2;

    /// <summary>One bit for each kind of ground that the agent may walk on.</summary>
    public int AreaMask { get; set; } = -1;

    public NavAvoidance AvoidanceQuality { get; set; } = NavAvoidance.High;

    /// <summary>0 to 99: agents give way to those with a lower number, and all of them to 0.</summary>
    public int AvoidancePriority { get; set; } = 50;

    /// <summary>Whether the agent looks for a new way when its path is closed.</summary>
    public bool FindsNewPaths { get; set; } = true;

    /// <summary>Whether the agent crosses links between grounds by itself.</summary>
    public bool CrossesLinks { get; set; } = true;

    /// <summary>Whether the agent turns its object along the way.</summary>
    public bool TurnsItself { get; set; } = true;

    /// <summary>In degrees a second, while <see cref="TurnsItself"/>.</summary>
    public float TurnSpeed { get; set; } = 360;

    /// <summary>Brakes the agent; its path stays.</summary>
    public bool IsStopped { get; set; }

    public bool IsOnMesh => IsLive && Navigation.NearestPoint(Transform.Position, 0.5f, -1, out _);

    /// <summary>True from the moment a path was set until it is cleared, also at its end.</summary>
    public bool HasPath => _path.Corners.Count > 0;

    /// <summary>Where the agent goes. Any point may be set: the nearest ground to it counts.</summary>
    public Vector3 Destination
    {
        get => HasPath ? _path.Corners[^1] : Transform.Position;
        set
        {
            if (!Navigation.NearestPoint(value, float.MaxValue, AreaMask, out var goal))
                return;
            var path = new NavPath();
            if (FindPath(goal, path))
                SetPath(path);
        }
    }

    /// <summary>The length of the way still to go, exactly 0 at the end.</summary>
    public float RemainingDistance
    {
        get
        {
            var from = Transform.Position;
            var distance = 0f;
            for (var i = _next; i < _path.Corners.Count; i++)
            {
                distance += Vector3.Distance(from, _path.Corners[i]);
                from = _path.Corners[i];
            }

            return distance;
        }
    }

    /// <summary>The next corner of the path.</summary>
    public Vector3 SteeringTarget => _next < _path.Corners.Count ? _path.Corners[_next] : Transform.Position;

    /// <summary>Makes a kind of ground dearer to walk on than others; 1 is the usual cost.</summary>
    public void SetAreaCost(int area, float cost) => _costs[area] = MathF.Max(cost, 1);

    public float AreaCost(int area) => _costs[area];

    /// <summary>Looks for a way from the agent to a point, without taking it.</summary>
    public bool FindPath(Vector3 goal, NavPath path)
    {
        path.Clear();
        return IsOnMesh && Navigation.FindPath(Transform.Position, goal, AreaMask, path);
    }

    /// <summary>Takes a path; false if it can't be walked from here.</summary>
    public bool SetPath(NavPath path)
    {
        if (!IsOnMesh || path.Status == NavPathStatus.Invalid)
            return false;
        _path.CornerList.Clear();
        _path.CornerList.AddRange(path.Corners);
        _path.Status = path.Status;
        _next = 1;
        return true;
    }

    public void ClearPath() => _path.Clear();

    /// <summary>Puts the object somewhere at once, also while the agent is switched off.</summary>
    public bool Warp(Vector3 position)
    {
        ClearPath();
        Velocity = default;
        Transform.Position = position;
        return true;
    }

    internal override void CameAlive() => NavigationModule.Current.Agents.Add(this);

    internal override void WentDormant() => NavigationModule.Current.Agents.Remove(this);

    internal void Move(float seconds)
    {
        if (IsStopped || _next >= _path.Corners.Count || seconds <= 0)
        {
            Velocity = default;
            return;
        }

        var way = _path.Corners[_next] - Transform.Position;
        var step = Speed * seconds;
        var distance = way.Length();
        if (distance <= step)
        {
            Transform.Position = _path.Corners[_next++];
            Velocity = way / seconds;
            return;
        }

        Velocity = way * (Speed / distance);
        Transform.Position += Velocity * seconds;
    }
}
