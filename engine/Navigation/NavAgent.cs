using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Walks its object over the walkable ground, round others and up to the end of its path.</summary>
/// <remarks>It writes the object's place only while it moves: what code writes counts.</remarks>
public sealed class NavAgent : Component
{
    /// <summary>How far off the ground one still counts as standing on it.</summary>
    private const float Reach = 1;

    private static readonly NavPath Scratch = new();

    private readonly NavPath _path = new();
    private float[]? _costs;
    private int _next;

    /// <summary>The top speed, in metres a second.</summary>
    public float Speed { get; set; } = 3.5f;

    /// <summary>For speeding up and for braking; the largest float stops the agent at once.</summary>
    public float Acceleration { get; set; } = 8;

    [NotCopied]
    public Vector3 Velocity { get; set; }

    public float Radius { get; set; } = 0.5f;

    public float Height { get; set; } = 2;

    /// <summary>One bit for each kind of ground that the agent may walk on.</summary>
    public int AreaMask { get; set; } = -1;

    /// <summary>With <see cref="NavAvoidance.None"/> the agent walks through others.</summary>
    public NavAvoidance AvoidanceQuality { get; set; } = NavAvoidance.High;

    /// <summary>0 to 99: who walks gives way to those with a lower number, and everybody to 0.</summary>
    public int AvoidancePriority { get; set; } = 50;

    /// <summary>Whether the agent looks for a better way whenever the ground has changed.</summary>
    public bool FindsNewPaths { get; set; } = true;

    /// <summary>Whether the agent would cross links between grounds by itself. Grounds are whole, so there is none to cross.</summary>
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

    /// <summary>Where the agent goes. Any point may be set: the nearest ground to it counts.</summary>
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

    /// <summary>The length of the way still to go, exactly 0 at the end.</summary>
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

    /// <summary>Whether there is still some way to go.</summary>
    internal bool IsUnderWay => _next < _path.CornerList.Count;

    internal bool IsOnLastLeg => _next == _path.CornerList.Count - 1;

    /// <summary>What the crowd remembers of the agent from frame to frame.</summary>
    internal CrowdMember Member { get; } = new();

    /// <summary>Makes a kind of ground dearer to walk on than others; 1 is the usual and least cost.</summary>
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

    /// <summary>Looks for a way from the agent to a point at most a metre off the ground, without taking it.</summary>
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
        Member.Begin();
        return true;
    }

    public void ClearPath()
    {
        _path.Clear();
        _next = 0;
    }

    /// <summary>Puts the object exactly there at once, also while the agent is switched off. The path is dropped.</summary>
    public void Warp(Vector3 position)
    {
        if (!float.IsFinite(position.X + position.Y + position.Z))
        {
            PhysicsModule.Current.Refuse("A warp");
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

    /// <summary>Ends the way here, whatever is left of it.</summary>
    internal void Arrive()
    {
        _next = _path.CornerList.Count;
        Velocity = default;
    }

    /// <summary>Looks for the way to the same end anew, and takes it if it leads at least as far.</summary>
    internal void Refind()
    {
        if (FindPath(Destination, Scratch) && (Scratch.Status == NavPathStatus.Complete || _path.Status == NavPathStatus.Partial))
            SetPath(Scratch);
    }
}
