using System;
using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Moves and animates one actor.</summary>
public partial class ActorController : Controller
{
    public const float DefaultSpeedMultiplier = 1;

    /// <summary>The greatest distance of a destination from the navmesh, in metres.</summary>
    private const float NavMeshSearchRadius = 2;

    /// <summary>The speed at which an actor turns, in degrees per second.</summary>
    private const float TurnSpeed = 600;

    /// <summary>The squared distance, in square metres, below which the direction to a point is not reliable.</summary>
    private const float MinimumSquaredDistance = 0.001f;

    private const float FollowStartMetres = 1.5f;
    private const float FollowStopMetres = 1;

    private readonly Actor _actor;
    private float _speed;
    private float _speedMultiplier;
    private bool _static;
    private NavObstacle? _staticObstacle;
    private Coroutine? _followCoro;

    public ActorController(Actor owner, SceneObject sceneObject) : base(owner)
    {
        _actor = owner;
        Transform = sceneObject.Transform;
        Agent = sceneObject.Get<NavAgent>() ?? throw new InvalidOperationException($"{sceneObject.Name} has no agent to walk with.");
        Agent.FindsNewPaths = false;
        Agent.TurnsItself = false;
        Animator = sceneObject.Get<Animator>() ?? throw new InvalidOperationException($"{sceneObject.Name} has no animator.");
        _originalRuntimeAnimatorController = Animator.Controller;
        DefaultSpeed = Agent.Speed;
        Speed = DefaultSpeed;
    }

    public event Action<Journey>? OnJourneyCreated;

    /// <summary>Raised when a walk has succeeded. Not used at present.</summary>
    public event Action? OnReachedPoint;

    public NavAgent Agent { get; }

    public Transform Transform { get; }

    public Journey? CurrentJourney { get; private set; }

    public float DefaultSpeed { get; }

    public JourneySpeed DefaultJourneySpeed { get; set; } = JourneySpeed.Best;

    /// <summary>Whether the actor must not walk.</summary>
    public bool DenialOfMoving { get; set; }

    /// <summary>The maximum speed, in metres per second.</summary>
    public float Speed
    {
        get => _speed;
        set
        {
            _speed = value;
            if (CurrentJourney is { IsDeleted: false } journey)
                journey.MaxAgentSpeed = value;
            else
                Agent.Speed = value;
        }
    }

    /// <summary>The factor applied to the default speed, or 0 if none has been set. Above 1, the actor sprints.</summary>
    public float SpeedMultiplier
    {
        get => _speedMultiplier;
        set
        {
            _speedMultiplier = value;
            Speed = DefaultSpeed * value;
        }
    }

    public virtual bool IsMoving => IsNotNullAndNotDeleted(CurrentJourney);

    /// <summary>Whether the actor cannot walk. Setting this also adds or removes an obstacle on the navmesh.</summary>
    public bool IsStatic
    {
        get => _static;
        set
        {
            if (value)
                SetAsStatic(true);
            else
                SetAsMobile(true);
        }
    }

    /// <summary>Whether the actor stands still in the middle of an animation.</summary>
    public bool IsFrozen { get; private set; }

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Quaternion Rotation => Transform.Rotation;

    public float Acceleration
    {
        get => Agent.Acceleration;
        set => Agent.Acceleration = value;
    }

    public bool OnNavMesh => Agent.IsOnMesh;

    /// <summary>Not used at present.</summary>
    public NavAvoidance AvoidanceType
    {
        get => Agent.AvoidanceQuality;
        set => Agent.AvoidanceQuality = value;
    }

    public int AvoidancePriority
    {
        get => Agent.AvoidancePriority;
        set => Agent.AvoidancePriority = value;
    }

    /// <summary>Walks to the point on the navmesh that is nearest to a world position.</summary>
    /// <inheritdoc cref="WalkToNavPoint"/>
    public Journey? WalkToWorldPoint(
        Vector3 destination, bool allowPartialPath = false, JourneySpeed type = JourneySpeed.Default, int? maxCorners = null, float? maxDist = null,
        Action<Journey>? onPathFound = null, Func<bool>? closeEnough = null, bool waitAFrame = false)
    {
        var ground = NearestWalkablePoint(destination) ?? destination;
        return WalkToNavPoint(ground, allowPartialPath, type, maxCorners, maxDist, onPathFound, closeEnough, waitAFrame);
    }

    /// <summary>Walks to a point on the navmesh. An unfinished walk is replaced without a stop.</summary>
    /// <param name="allowPartialPath">Whether the actor may stop at the reachable point nearest to the destination.</param>
    /// <param name="maxDist">The maximum length of the path, in metres.</param>
    /// <param name="closeEnough">A condition that ends the walk early.</param>
    /// <returns>The walk; null while moving is denied.</returns>
    /// <exception cref="InvalidOperationException">The actor is static.</exception>
    public Journey? WalkToNavPoint(
        Vector3 destination, bool allowPartialPath = false, JourneySpeed type = JourneySpeed.Default, int? maxCorners = null, float? maxDist = null,
        Action<Journey>? onPathFound = null, Func<bool>? closeEnough = null, bool waitAFrame = false)
    {
        if (DenialOfMoving)
            return null;
        if (_static)
            throw new InvalidOperationException(this + " is static!");
        CurrentJourney?.Delete(stopWalking: false);
        DetermineJourneySpeed(ref type);
        UpdateAreaMask();

        var journey = new Journey(
            _actor, Agent, Animator, destination, allowPartialPath, Speed, type, maxCorners, maxDist, onPathFound, closeEnough, waitAFrame);
        CurrentJourney = journey;
        journey.JourneySucceeded += _ => OnReachedPoint?.Invoke();
        journey.Deleted += ended =>
        {
            // A handler may have started the next journey already.
            if (CurrentJourney == ended)
                CurrentJourney = null;
        };
        OnJourneyCreated?.Invoke(journey);
        return journey;
    }

    /// <summary>Walks to a point, and refuses all other walks until this one has ended.</summary>
    public IEnumerator WalkToWorldPointUninterruptible(Vector3 point)
    {
        if (_static)
            throw new InvalidOperationException(this + " is static!");
        // End the current walk first. If that was uninterruptible, its end resets DenialOfMoving.
        CurrentJourney?.Delete(stopWalking: false);
        var wasDenied = DenialOfMoving;
        DenialOfMoving = false;
        var journey = WalkToWorldPoint(point)!;
        DenialOfMoving = true;
        // Reset when the journey ends, because this routine itself may be deleted earlier.
        journey.Deleted += _ => DenialOfMoving = wasDenied;
        yield return journey;
    }

    public void DetermineJourneySpeed(ref JourneySpeed speed)
    {
        if (speed == JourneySpeed.Default)
            speed = SpeedMultiplier > DefaultSpeedMultiplier ? JourneySpeed.Sprint : DefaultJourneySpeed;
    }

    public virtual void StopMoving()
    {
        CurrentJourney?.Delete();
        if (Agent.IsOnMesh)
            Agent.IsStopped = true;
    }

    /// <summary>Walks after another actor until <see cref="EndFollow"/>. Not used at present.</summary>
    public void Follow(Actor other)
    {
        EndFollow();
        _followCoro = NewCoroutine(() => KeepUpWith(other));
    }

    /// <summary>Not used at present.</summary>
    public void EndFollow() => _followCoro?.Delete();

    /// <summary>Ends the walk, and moves the actor to the nearest point on the navmesh. A static actor is placed exactly at the position.</summary>
    public void Warp(Vector3 position, Quaternion rotation)
    {
        UpdateAreaMask();
        PutAt(_static ? position : NearestNavMeshPoint(position), rotation);
    }

    public void Warp(GeTransform transform) => Warp(transform.Position, transform.Rotation);

    /// <summary>Not used at present.</summary>
    public void Warp(Transform transform) => Warp(transform.Position, transform.Rotation);

    /// <summary>Ends the walk, and places the actor exactly at the position of a record.</summary>
    public void Warp(RuntimeObject record) => PutAt(record.Position, record.Rotation);

    /// <param name="createNavMeshObstacle">Whether the actor becomes an obstacle on the navmesh.</param>
    public void SetAsStatic(bool createNavMeshObstacle = true, bool overrideRadius = false, float customRadius = 1)
    {
        if (_static)
            return;
        _static = true;
        Agent.Enabled = false;
        if (createNavMeshObstacle)
            _staticObstacle = NavigationHelper.AddObstacle(Agent, overrideRadius ? customRadius : Agent.Radius);
        SetAnimFloat(ActorAnimations.Parameters.WalkSpeed, 0);
    }

    /// <param name="waitForNavmeshRebake">Whether the agent waits a frame for the navmesh to close the hole that the obstacle has left.</param>
    public void SetAsMobile(bool waitForNavmeshRebake = true)
    {
        _staticObstacle?.Destroy();
        _staticObstacle = null;
        if (waitForNavmeshRebake)
            NewScheduleOnce(0, () => Agent.Enabled = !_static);
        else
            Agent.Enabled = true;
        StopMoving();
        _static = false;
    }

    public void Freeze(bool createNavMeshObstacle = true)
    {
        IsFrozen = true;
        Animator.Enabled = false;
        SetAsStatic(createNavMeshObstacle);
    }

    public void Unfreeze()
    {
        IsFrozen = false;
        CurrentJourney?.Delete(stopWalking: false);
        Animator.Enabled = true;
        SetAsMobile(waitForNavmeshRebake: false);
    }

    public void SetAgentActive(bool active) => Agent.Enabled = active;

    /// <summary>Restricts the actor to the navmesh areas of the current area.</summary>
    public void UpdateAreaMask()
    {
        if (AreaManager.Instance?.Current is { } area)
            Agent.AreaMask = NavMeshMasks.Of(area.AreaName);
    }

    /// <summary>Returns the point on the navmesh to which a walk to a world position leads, or null if none is near.</summary>
    protected static Vector3? NearestWalkablePoint(Vector3 point) =>
        Navigation.NearestPoint(point, NavMeshSearchRadius, NavMeshMasks.AllAreas, out var ground) ? ground : null;

    protected override void Step() => FacePathDirection();

    protected void FacePathDirection()
    {
        if (!Agent.IsLive || !Agent.HasPath || Agent.IsStopped)
            return;
        var ahead = (Agent.SteeringTarget - Position).SetY(0);
        if (ahead.LengthSquared() < MinimumSquaredDistance)
            return;
        var yaw = Yaw.Of(Transform.Forward);
        var most = DeltaTimeSeconds * TurnSpeed;
        Transform.Rotation = Rotations.FromEuler(0, yaw + Math.Clamp(Yaw.Between(yaw, Yaw.Of(ahead)), -most, most), 0);
    }

    /// <summary>Returns the nearest point on the navmesh, or the point itself if there is no navmesh.</summary>
    protected Vector3 NearestNavMeshPoint(Vector3 point) =>
        Navigation.NearestPoint(point, float.MaxValue, Agent.AreaMask, out var ground) ? ground : point;

    private void PutAt(Vector3 position, Quaternion rotation)
    {
        Agent.Warp(position);
        Transform.Rotation = rotation;
        StopMoving();
    }

    private IEnumerator KeepUpWith(Actor other)
    {
        while (!other.IsDeleted)
        {
            var away = Position - other.Position;
            if (away.Length() >= FollowStartMetres)
                yield return WalkToWorldPoint(other.Position + Vector3.Normalize(away) * FollowStopMetres, allowPartialPath: true);
            yield return null;
        }
    }
}
