using System.Numerics;

namespace GameEngine;

/// <summary>Moves its object along a path on the navmesh, avoiding other agents.</summary>
/// <remarks>It changes the object's position only while it moves. Code may also set the position at any time.</remarks>
public sealed class NavAgent : Component
{
    private static readonly NavPath Scratch = new();

    private readonly NavPath _path = new();
    private int _nextCorner;

    /// <summary>The maximum speed in metres per second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>The acceleration and deceleration in metres per second squared; float.MaxValue starts and stops the agent instantly.</summary>
    public float Acceleration { get; set; } = 8;

    [NotCopied]
    public Vector3 Velocity { get; set; }

    public float Radius { get; set; } = 0.5f;

    /// <summary>Has no effect, because a navmesh has only one height at each position.</summary>
    public float Height { get; set; } = 2;

    /// <summary>A bit mask of the area types that the agent may walk on.</summary>
    public int AreaMask { get; set; } = -1;

    /// <summary>Whether the agent avoids others. With <see cref="NavAvoidance.None"/>, it walks through them.</summary>
    public NavAvoidance AvoidanceQuality { get; set; } = NavAvoidance.High;

    /// <summary>The avoidance priority, from 0 to 99. A moving agent gives way to agents with a lower number.</summary>
    public int AvoidancePriority { get; set; } = 50;

    /// <summary>Whether the agent finds a new path whenever the navmesh changes.</summary>
    public bool FindsNewPaths { get; set; } = true;

    /// <summary>Whether the agent turns its object in the direction of movement.</summary>
    public bool TurnsItself { get; set; } = true;

    /// <summary>Whether the agent brakes and stands still, keeping its path.</summary>
    [NotCopied]
    public bool IsStopped { get; set; }

    public bool IsOnMesh => IsLive && NavigationModule.Current.GroundAt(Transform.Position, NavMesh.MaxDistanceMetres, -1, out _) != null;

    /// <summary>Whether the agent has a path. It keeps the path after it has arrived.</summary>
    public bool HasPath => _path.CornerList.Count > 0;

    /// <summary>The end of the path. Setting it finds a path to the nearest point on the navmesh.</summary>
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

    /// <summary>The length of the remaining path, which is exactly 0 after the agent has arrived.</summary>
    public float RemainingDistance
    {
        get
        {
            var from = Transform.Position;
            var distance = 0f;
            for (var i = _nextCorner; i < _path.CornerList.Count; i++)
            {
                distance += Vector3.Distance(from, _path.CornerList[i]);
                from = _path.CornerList[i];
            }

            return distance;
        }
    }

    /// <summary>The next corner of the path, or the agent's own position if it has arrived.</summary>
    public Vector3 SteeringTarget => IsUnderWay ? _path.CornerList[_nextCorner] : Transform.Position;

    /// <summary>Whether the agent has a path and has not arrived.</summary>
    internal bool IsUnderWay => _nextCorner < _path.CornerList.Count;

    internal bool IsOnLastLeg => _nextCorner == _path.CornerList.Count - 1;

    /// <summary>The crowd's state for this agent.</summary>
    internal CrowdState CrowdState { get; } = new();

    /// <summary>Finds a path from the agent to a point within a metre of the navmesh, without following it.</summary>
    public bool FindPath(Vector3 goal, NavPath path)
    {
        path.Clear();
        return IsLive && NavigationModule.Current.FindPath(Transform.Position, goal, AreaMask, path);
    }

    /// <summary>Follows a path from its second corner on, keeping the current velocity.</summary>
    /// <returns>False if the path is invalid or the agent is not on the navmesh.</returns>
    public bool SetPath(NavPath path)
    {
        if (path.Status == NavPathStatus.Invalid || !IsOnMesh)
            return false;
        _path.CornerList.Clear();
        _path.CornerList.AddRange(path.CornerList);
        _path.Status = path.Status;
        _nextCorner = 1;
        CrowdState.Reset();
        return true;
    }

    public void ClearPath()
    {
        _path.Clear();
        _nextCorner = 0;
    }

    /// <summary>Teleports the object and clears the path. This also works while the agent is disabled.</summary>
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

    /// <summary>Returns the corner after the next one, if there is one.</summary>
    internal bool TryLookAhead(out Vector3 corner)
    {
        corner = _nextCorner + 1 < _path.CornerList.Count ? _path.CornerList[_nextCorner + 1] : default;
        return _nextCorner + 1 < _path.CornerList.Count;
    }

    internal void PassCorner() => _nextCorner++;

    /// <summary>Marks the agent as arrived, even if it has not reached the end of its path. The path is kept.</summary>
    internal void Arrive()
    {
        _nextCorner = _path.CornerList.Count;
        Velocity = default;
    }

    /// <summary>Finds a new path to the end of the current one. A partial path does not replace a complete one.</summary>
    internal void FindNewPath()
    {
        if (FindPath(Destination, Scratch) && (Scratch.Status == NavPathStatus.Complete || _path.Status == NavPathStatus.Partial))
            SetPath(Scratch);
    }
}
