using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Moves a navigation agent without an <see cref="Actor"/> to a point, and reports why it has stopped. Not used at present.</summary>
public sealed class PathAgent : Transient
{
    /// <summary>The number of paths that are calculated for one walk, including those after getting stuck.</summary>
    public const int PathSearchAttempts = 2;

    /// <summary>The pause between two searches for a path, in seconds.</summary>
    public const float PathSearchInterval = 0.1f;

    /// <summary>The acceleration with which the agent brakes.</summary>
    public const float DecelerationValue = 10000;

    /// <summary>The progress below which a check counts as stuck, in metres. An agent this close to the end of its path has arrived.</summary>
    public const float StuckCheckDistance = 0.01f;

    /// <summary>The interval between two checks for progress, in seconds.</summary>
    public const float StuckCheckInterval = 0.1f;

    /// <summary>The number of checks without progress that an agent may have on a path. With one more, a new path is calculated.</summary>
    private const int MaxStuckChecks = 3;

    /// <summary>The number of frames that the navmesh needs to close the hole of a removed obstacle.</summary>
    private const int RebakeFrames = 3;

    /// <summary>The greatest distance of the destination from the navmesh, in metres.</summary>
    private const float NavMeshSearchRadius = 1000;

    private readonly NavAgent _agent;
    private readonly PathAnimator _animator;
    private readonly float _accelerationValue;
    private readonly NavPath _currentPath = new();
    private Transient? _stateCoro;
    private Vector3 _worldDestination;
    private Vector3 _navmeshDestination;
    private Future<StopReason>? _currentJourney;
    private NavObstacle? _obstacle;

    /// <summary>The remaining frames to wait for the navmesh. A new walk waits for those that the previous one has not waited for.</summary>
    private int _rebakeFrames;

    public PathAgent(NavAgent agent, PathAnimator animator)
    {
        _agent = agent;
        _animator = animator;
        _accelerationValue = agent.Acceleration;
        agent.AvoidanceQuality = NavAvoidance.Low;
    }

    /// <summary>The reasons for which a walk can end.</summary>
    public enum StopReason
    {
        Stopped = 0,
        Arrived = 1,
        Stuck = 2,
        NewJourney = 3,
        SceneObjectOrNavMeshInactive = 4,
    }

    /// <summary>Whether the agent stands still as an obstacle that others walk around.</summary>
    public bool IsStatic => _obstacle != null;

    public bool IsStopped => IsNullOrDeleted(_stateCoro);

    private bool IsDisabled => !_agent.Exists() || !_agent.SceneObject.ActiveInScene || (_agent.Enabled && !_agent.IsOnMesh);

    public void MoveTo(Vector3 destination)
    {
        Stop(StopReason.NewJourney);
        StartWalk(destination);
    }

    /// <returns>A future that receives the reason when the walk ends. Deleting it ends the walk.</returns>
    public Future<StopReason> MoveToFuture(Vector3 destination)
    {
        Stop(StopReason.NewJourney);
        // Created before the walk begins, because the walk of a disabled agent ends at once.
        var journey = NewFuture<StopReason>();
        _currentJourney = journey;
        journey.Deleted += _ => CurrentJourneyDeleted(journey);
        StartWalk(destination);
        return journey;
    }

    /// <param name="reason">The result of the walk; null for <see cref="StopReason.Stopped"/>.</param>
    /// <param name="setAsStatic">Whether the agent becomes an obstacle for others.</param>
    public void Stop(StopReason? reason = null, bool setAsStatic = false)
    {
        _stateCoro?.Delete();
        _stateCoro = null;
        if (setAsStatic && _obstacle == null)
        {
            _agent.Enabled = false;
            _obstacle = NavigationHelper.AddObstacle(_agent, _agent.Radius);
        }

        Decelerate();
        // At the end, because a listener may start the next walk.
        var journey = _currentJourney;
        _currentJourney = null;
        if (journey is { IsDeleted: false })
            journey.SetValue(reason ?? StopReason.Stopped);
    }

    private void StartWalk(Vector3 destination)
    {
        _worldDestination = destination;
        _stateCoro = NewCoroutine(Walk);
    }

    private void CurrentJourneyDeleted(Future<StopReason> journey)
    {
        if (!journey.Available)
            journey.SetValue(StopReason.Stopped);
        if (journey == _currentJourney)
            Stop();
    }

    private IEnumerator Walk()
    {
        RemoveObstacle();
        while (_rebakeFrames > 0)
        {
            _rebakeFrames--;
            yield return null;
        }

        if (IsDisabled)
        {
            Stop(StopReason.SceneObjectOrNavMeshInactive);
            yield break;
        }

        _agent.Enabled = true;
        for (var attempt = 0; attempt < PathSearchAttempts; attempt++)
        {
            if (IsDisabled)
            {
                Stop(StopReason.SceneObjectOrNavMeshInactive);
                yield break;
            }

            if (TrySetPath())
            {
                yield return null;
                yield return TravelPath();
            }
            else
            {
                yield return PathSearchInterval;
            }
        }

        Stop(StopReason.Stuck);
    }

    private void RemoveObstacle()
    {
        if (_obstacle == null)
            return;
        _obstacle.Destroy();
        _obstacle = null;
        _rebakeFrames = RebakeFrames;
    }

    private bool TrySetPath()
    {
        var isNearMesh = Navigation.NearestPoint(_worldDestination, NavMeshSearchRadius, NavMeshMasks.AllAreas, out var nearest);
        _navmeshDestination = isNearMesh ? nearest : _worldDestination;
        return _agent.FindPath(_worldDestination, _currentPath) && _agent.SetPath(_currentPath);
    }

    /// <summary>Ends the walk, or returns when the agent is stuck.</summary>
    private IEnumerator TravelPath()
    {
        Accelerate();
        var checkIn = StuckCheckInterval;
        var lastPathDistance = _agent.RemainingDistance;
        var lastWorldDistance = WorldDistance();
        var stuckCount = 0;
        while (stuckCount <= MaxStuckChecks)
        {
            if (_agent.IsOnMesh && _agent.RemainingDistance <= StuckCheckDistance)
            {
                Stop(StopReason.Arrived);
                yield break;
            }

            if (IsDisabled)
            {
                Stop(StopReason.SceneObjectOrNavMeshInactive);
                yield break;
            }

            yield return null;
            checkIn -= DeltaTimeSeconds;
            if (checkIn >= 0)
                continue;
            checkIn = StuckCheckInterval;
            var pathDistance = _agent.RemainingDistance;
            var worldDistance = WorldDistance();
            if (lastWorldDistance - worldDistance < StuckCheckDistance && lastPathDistance - pathDistance < StuckCheckDistance)
                stuckCount++;
            lastPathDistance = pathDistance;
            lastWorldDistance = worldDistance;
        }

        Decelerate();
    }

    private float WorldDistance() => Vector3.Distance(_agent.Transform.Position, _navmeshDestination);

    private void Accelerate()
    {
        _agent.Acceleration = _accelerationValue;
        if (_agent.IsOnMesh)
            _agent.IsStopped = false;
        _animator.Accelerate();
    }

    private void Decelerate()
    {
        _agent.Acceleration = DecelerationValue;
        if (_agent.IsOnMesh)
            _agent.IsStopped = true;
        _animator.Decelerate();
    }
}
