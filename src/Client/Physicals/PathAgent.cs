using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Walks something that is no actor to a point, and says why it has stopped.</summary>
public sealed class PathAgent : Transient
{
    private const int PathSearchAttempts = 2;
    private const float CheckInterval = 0.1f;
    private const float DecelerationValue = 10000;
    private const int RebakeFrames = 3;

    /// <summary>So near is there, and less progress between two checks is none.</summary>
    private const float Hair = 0.01f;

    private const int ChecksWithoutProgress = 4;

    private readonly NavAgent _agent;
    private readonly PathAnimator _animator;
    private readonly float _accelerationValue;
    private Transient? _stateCoro;
    private Future<StopReason>? _currentJourney;
    private NavObstacle? _obstacle;

    public PathAgent(NavAgent agent, PathAnimator animator)
    {
        _agent = agent;
        _animator = animator;
        _accelerationValue = agent.Acceleration;
        agent.AvoidanceQuality = NavAvoidance.Low;
    }

    public enum StopReason
    {
        Stopped = 0,
        Arrived = 1,
        Stuck = 2,
        NewJourney = 3,
        SceneObjectOrNavMeshInactive = 4,
    }

    public bool IsStatic => _obstacle != null;

    public bool IsStopped => IsNullOrDeleted(_stateCoro);

    private bool IsDisabled => !_agent.Exists() || !_agent.SceneObject.ActiveInScene || _agent.Enabled && !_agent.IsOnMesh;

    public void MoveTo(Vector3 destination)
    {
        Stop(StopReason.NewJourney);
        _stateCoro = NewCoroutine(() => Walk(destination), startImmediate: false);
    }

    /// <returns>Why the walk has ended; deleting it ends the walk.</returns>
    public Future<StopReason> MoveToFuture(Vector3 destination)
    {
        MoveTo(destination);
        var journey = _currentJourney = NewFuture<StopReason>();
        journey.Deleted += _ =>
        {
            if (_currentJourney == journey)
                Stop();
        };
        return journey;
    }

    /// <param name="setAsStatic">Whether others have to walk around it from now on.</param>
    public void Stop(StopReason? reason = null, bool setAsStatic = false)
    {
        _stateCoro?.Delete();
        if (setAsStatic && _obstacle == null)
        {
            _agent.Enabled = false;
            _obstacle = NavigationHelper.StandInTheWay(_agent, _agent.Radius);
        }

        Decelerate();
        var journey = _currentJourney;
        _currentJourney = null;
        if (journey is { IsDeleted: false })
            journey.SetValue(reason ?? StopReason.Stopped);
    }

    private IEnumerator Walk(Vector3 destination)
    {
        var frames = _obstacle == null ? 0 : RebakeFrames;
        _obstacle?.Destroy();
        _obstacle = null;
        while (frames-- > 0)
            yield return null;

        var path = new NavPath();
        for (var attempt = 0; attempt < PathSearchAttempts && !IsDisabled; attempt++)
        {
            _agent.Enabled = true;
            yield return _agent.FindPath(destination, path) && _agent.SetPath(path) ? Travel() : CheckInterval;
        }

        Stop(IsDisabled ? StopReason.SceneObjectOrNavMeshInactive : StopReason.Stuck);
    }

    /// <summary>Comes back only if the agent does not arrive.</summary>
    private IEnumerator Travel()
    {
        _agent.Acceleration = _accelerationValue;
        _agent.IsStopped = false;
        _animator.Accelerate();
        var before = _agent.RemainingDistance;
        var checkIn = CheckInterval;
        var stuck = 0;
        while (stuck < ChecksWithoutProgress && !IsDisabled)
        {
            if (_agent.RemainingDistance <= Hair)
                Stop(StopReason.Arrived);
            yield return null;
            if ((checkIn -= DeltaTimeSeconds) >= 0)
                continue;
            stuck += before - _agent.RemainingDistance < Hair ? 1 : 0;
            before = _agent.RemainingDistance;
            checkIn = CheckInterval;
        }

        Decelerate();
    }

    private void Decelerate()
    {
        _agent.Acceleration = DecelerationValue;
        _agent.IsStopped = true;
        _animator.Decelerate();
    }
}
