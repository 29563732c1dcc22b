using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Moves its object along a path on the navmesh, avoiding other agents.</summary>
/// <remarks>It sets the object's position only while moving, and respects positions set by code.</remarks>
public sealed class NavAgent : Component
{
    /// <summary>How far from the navmesh an agent still counts as being on it.</summary>
    private const float Reach = 1;

    private static readonly NavPath Scratch = new();

    private readonly NavPath _path = new();
    private float[]? _costs;
    private int _next;

    /// <summary>The top speed, in metres a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>The acceleration and deceleration; float.MaxValue stops the agent instantly.</summary>
    public float Acceleration { get; set; } = 8;

    [NotCopied]
    public Vector3 Velocity { get; set; }

    public float Radius { get; set; } = 0.5f;

    public float Height { get; set; } = 2;

    /// <summary>A bit mask of the area types that the agent may walk on.</summary>
    public int AreaMask { get; set; } = -1;

    /// <summary>With <see cref="NavAvoidance.None"/> the agent walks through others.</summary>
    public NavAvoidance AvoidanceQuality { get; set; } = NavAvoidance.High;

    /// <summary>The avoidance priority, from 0 to 99. A moving agent gives way to lower numbers, and all give way to 0.</summary>
    public int AvoidancePriority { get; set; } = 50;

    /// <summary>Whether the agent finds a new path whenever the navmesh changes.</summary>
    public bool FindsNewPaths { get; set; } = true;

    /// <summary>Whether the agent crosses off-mesh links automatically. It has no effect, because navmeshes have no links.</summary>
    public bool CrossesLinks { get; set; } = true;

    /// <summary>Whether the agent turns its object along the way.</summary>
    public bool TurnsItself { get; set; } = true;

    /// <summary>In degrees a second, while <see cref="TurnsItself"/>.</summary>
    public float TurnSpeed { get; set; } = 600;

    /// <summary>Brakes the agent; its path stays.</summary>
    [NotCopied]
    public bool IsStopped { get; set; }

    public bool IsOnMesh => IsLive && NavigationModule.Current.GroundAt(Transform.Position, Reach, -1, out _) != null;

    /// <summary>True from the moment a path was set until it is cleared, also at its end.</summary>
    public bool HasPath => _path.CornerList.Count > 0;

    /// <summary>The destination. Any point may be set, and the nearest point on the navmesh is used.</summary>
    [NotCopied]
    public Vector3 Destination
    {
        get => HasPath ? _path.CornerList[^1] : Transform.Position;
        set
        {
            if (NavigationModule.Current.GroundAt(value, float.MaxValue, AreaMask, out var goal) != null && FindPath(goal, Scratch))
                SetPath(Scratch);
        }
    }

    /// <summary>The remaining path length; exactly 0 at the end.</summary>
    public float RemainingDistance
    {
        get
        {
            var from = Transform.Position;
            var distance = 0f;
            for (var i = _next; i < _path.CornerList.Count; i++)
            {
                distance += Vector3.Distance(from, _path.CornerList[i]);
                from = _path.CornerList[i];
            }

            return distance;
        }
    }

    /// <summary>The next corner of the path; at the end the place of the agent itself.</summary>
    public Vector3 SteeringTarget => IsUnderWay ? _path.CornerList[_next] : Transform.Position;

    /// <summary>Whether the agent has not yet reached the end of its path.</summary>
    internal bool IsUnderWay => _next < _path.CornerList.Count;

    internal bool IsOnLastLeg => _next == _path.CornerList.Count - 1;

    /// <summary>The crowd's state for this agent.</summary>
    internal CrowdState CrowdState { get; } = new();

    /// <summary>Sets the path cost of an area type; 1 is the default and the minimum.</summary>
    public void SetAreaCost(int area, float cost)
    {
        if (area is < 0 or > 31 || (_costs == null && cost <= 1))
            return;
        if (_costs == null)
        {
            _costs = new float[32];
            Array.Fill(_costs, 1);
        }

        _costs[area] = MathF.Max(cost, 1);
        if (!_costs.AsSpan().ContainsAnyExcept(1f))
            _costs = null;
    }

    /// <summary>Finds a path from the agent to a point within a metre of the navmesh, without following it.</summary>
    public bool FindPath(Vector3 goal, NavPath path)
    {
        path.Clear();
        return IsLive && NavigationModule.Current.FindPath(Transform.Position, goal, AreaMask, _costs, path);
    }

    /// <summary>Takes a path, keeping the velocity; false if it can't be walked from here.</summary>
    public bool SetPath(NavPath path)
    {
        if (path.Status == NavPathStatus.Invalid || !IsOnMesh)
            return false;
        _path.CornerList.Clear();
        _path.CornerList.AddRange(path.CornerList);
        _path.Status = path.Status;
        _next = 1;
        CrowdState.Reset();
        return true;
    }

    public void ClearPath()
    {
        _path.Clear();
        _next = 0;
    }

    /// <summary>Teleports the object and clears its path, even while the agent is disabled.</summary>
    public void Warp(Vector3 position)
    {
        if (!float.IsFinite(position.X + position.Y + position.Z))
        {
            PhysicsModule.Current.ReportInvalidQuery("A warp");
            return;
        }

        ClearPath();
        Velocity = default;
        Transform.Position = position;
    }

    internal override void OnActivated() => NavigationModule.Current.Agents.Add(this);

    internal override void OnDeactivated()
    {
        Velocity = default;
        NavigationModule.Current.Agents.Remove(this);
    }

    /// <summary>The corner after the next one, if there is one.</summary>
    internal bool TryLookAhead(out Vector3 corner)
    {
        corner = _next + 1 < _path.CornerList.Count ? _path.CornerList[_next + 1] : default;
        return _next + 1 < _path.CornerList.Count;
    }

    internal void PassCorner() => _next++;

    /// <summary>Ends the path at the current position.</summary>
    internal void Arrive()
    {
        _next = _path.CornerList.Count;
        Velocity = default;
    }

    /// <summary>Finds a new path to the same destination, and uses it if it gets at least as close.</summary>
    internal void FindNewPath()
    {
        if (FindPath(Destination, Scratch) && (Scratch.Status == NavPathStatus.Complete || _path.Status == NavPathStatus.Partial))
            SetPath(Scratch);
    }
}
