using System;
using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>One walk of one actor. It ends when the walk has succeeded or failed, and never tries again by itself.</summary>
public sealed class Journey : Service
{
    /// <summary>The distance to the destination, in metres, at which <see cref="JourneySpeed.Best"/> changes from walking to running.</summary>
    [EditorField]
    public const float WalkMaxDist = 1.35f;

    private const float StuckCheckSeconds = 1;

    /// <summary>The fraction of the maximum speed below which an actor is considered stuck.</summary>
    private const float MinSpeedShare = 0.25f;

    /// <summary>An actor without a path has lost its way if it is further from the destination than this, in metres.</summary>
    private const float LostDistance = 1;

    private readonly Actor _owner;
    private readonly NavAgent _agent;
    private readonly Animator _anim;
    private readonly bool _allowPartialPath;
    private readonly int? _maxCorners;
    private readonly float? _maxDist;
    private readonly JourneySpeed _moveType;
    private readonly float _originalAcceleration;
    private readonly Func<bool>? _closeEnough;
    private bool _deleteStopsWalking = true;

    internal Journey(
        Actor owner, NavAgent agent, Animator animator, Vector3 destination, bool allowPartialPath, float maxAgentSpeed, JourneySpeed preferredSpeed,
        int? maxCorners, float? maxDist, Action<Journey>? onPathFound, Func<bool>? closeEnough, bool waitAFrame)
    {
        _owner = owner;
        _agent = agent;
        _anim = animator;
        _allowPartialPath = allowPartialPath;
        _maxCorners = maxCorners;
        _maxDist = maxDist;
        _closeEnough = closeEnough;
        Destination = destination;
        PathFound = onPathFound;
        _originalAcceleration = agent.Acceleration;
        AdjustJourneySpeed(ref _moveType, preferredSpeed, owner.Position, destination);
        MaxAnimSpeed = GetMaxAnimSpeed(_moveType);
        MaxAgentSpeed = maxAgentSpeed;
        Deleted += _ => CleanUp();
        DependsOn(owner);
        NewCoroutine(() => Walk(waitAFrame));
    }

    /// <summary>Raised on arrival, while the journey still lives.</summary>
    public event Action<Journey>? JourneySucceeded;

    public event Action<Journey, JourneyFailReason>? JourneyFailed;

    /// <summary>
    /// Raised for each second in which the actor has made little progress, while the journey continues; also just before the journey fails because the
    /// agent has refused its path.
    /// </summary>
    public event Action<Journey>? JourneyStuck;

    /// <summary>Not used at present.</summary>
    public event Action<Journey>? PathFound;

    /// <summary>The stages of a journey.</summary>
    public enum JourneyState
    {
        NotStarted = 0,
        Moving = 1,
        Stopped = 2,
    }

    /// <summary>The reasons for which a journey can fail.</summary>
    public enum JourneyFailReason
    {
        CannotFindPath = 0,
        LostPath = 1,
    }

    public Vector3 Destination { get; }

    public JourneyState CurrentState { get; private set; }

    /// <summary>The animator's walk speed at the agent's maximum speed.</summary>
    public float MaxAnimSpeed { get; set; }

    /// <summary>The agent's maximum speed. With <see cref="JourneySpeed.Walk"/>, the agent gets half of the value that is set.</summary>
    public float MaxAgentSpeed
    {
        get => _agent.Speed;
        set => _agent.Speed = _moveType == JourneySpeed.Walk ? value / 2 : value;
    }

    public float AnimSpeed
    {
        get => _anim.SceneObject.ActiveInScene ? _anim.GetFloat(ActorAnimations.Parameters.WalkSpeed) : 0;
        set
        {
            if (_anim.SceneObject.ActiveInScene)
                _anim.SetFloat(ActorAnimations.Parameters.WalkSpeed, Math.Clamp(value, 0, MaxAnimSpeed));
        }
    }

    /// <summary>The distance from the destination at which the actor begins to slow down, in metres. Not used at present.</summary>
    public float DecelerateDist => _moveType == JourneySpeed.Run ? 0.15f : 0.01f;

    /// <summary>Not used at present.</summary>
    public float RemainingDistance => _agent.RemainingDistance;

    /// <summary>Sets the speed to the preferred one, or chooses walking or running by the distance if that is <see cref="JourneySpeed.Best"/>.</summary>
    public static void AdjustJourneySpeed(ref JourneySpeed speed, JourneySpeed preferred, Vector3 origin, Vector3 destination)
    {
        speed = preferred;
        if (preferred == JourneySpeed.Best)
            speed = Vector3.Distance(origin, destination) < WalkMaxDist ? JourneySpeed.Walk : JourneySpeed.Run;
    }

    public static float GetMaxAnimSpeed(JourneySpeed speed) => speed switch
    {
        JourneySpeed.Sprint => 1.5f,
        JourneySpeed.Run => 1,
        _ => 0.5f,
    };

    /// <param name="stopWalking">Whether the agent stops. Otherwise it keeps its path and speed for the next journey.</param>
    public void Delete(bool stopWalking)
    {
        _deleteStopsWalking = stopWalking;
        Delete();
    }

    /// <summary>Whether there is a path within the limits of this journey.</summary>
    /// <param name="path">Receives the path.</param>
    public bool CanDoJourney(NavPath? path = null)
    {
        path ??= new NavPath();
        return _agent.IsOnMesh && _agent.FindPath(Destination, path)
            && (path.Status == NavPathStatus.Complete || (path.Status == NavPathStatus.Partial && _allowPartialPath))
            && IsWithinLimits(path, _maxCorners, _maxDist);
    }

    /// <summary>Not used at present.</summary>
    public bool IsReadyToStartDecelerating()
    {
        if (!_agent.IsLive)
            return false;
        return IsAtDestination()
            || ((_agent.RemainingDistance < DecelerateDist || float.IsInfinity(_agent.RemainingDistance))
                && Vector3.Distance(_agent.Transform.Position, Destination) < DecelerateDist);
    }

    public override void Suspend()
    {
        base.Suspend();
        if (IsDeleted || !_agent.HasPath)
            return;
        _agent.IsStopped = true;
        _agent.Acceleration = float.MaxValue;
    }

    public override void Resume()
    {
        base.Resume();
        if (IsDeleted)
            return;
        _agent.Acceleration = _originalAcceleration;
        if (_agent.HasPath)
            _agent.IsStopped = false;
    }

    /// <summary>Whether a path exceeds neither the maximum number of corners nor the maximum length in metres. Null means no limit.</summary>
    internal static bool IsWithinLimits(NavPath path, int? maxCorners, float? maxDist) =>
        !(path.Corners.Count > maxCorners) && !(NavigationHelper.GetTotalDist(path) > maxDist);

    internal static float ShareOfTopSpeed(NavAgent agent) => agent.Speed > 0 ? agent.Velocity.Length() / agent.Speed : 0;

    protected override void Step() => AnimSpeed = ShareOfTopSpeed(_agent) * MaxAnimSpeed;

    private IEnumerator Walk(bool waitAFrame)
    {
        if (waitAFrame)
            yield return null;
        while (!_owner.ActorController.IsPlayingDefaultAnimation())
            yield return null;
        _agent.Enabled = true;
        yield return null;

        var path = new NavPath();
        if (!CanDoJourney(path))
        {
            Halt();
            while (AnimSpeed > 0)
                yield return null;
            Fail(JourneyFailReason.CannotFindPath);
            yield break;
        }

        PathFound?.Invoke(this);
        if (IsDeleted)
            yield break;
        if (!_agent.SetPath(path))
        {
            JourneyStuck?.Invoke(this);
            Fail(JourneyFailReason.CannotFindPath);
            yield break;
        }

        StartMoving();
        while (!IsAtDestination())
        {
            if (!_agent.HasPath && Destination.Distance2D(_owner.Position) > LostDistance)
            {
                Fail(JourneyFailReason.LostPath);
                yield break;
            }

            yield return null;
        }

        AnimSpeed = 0;
        CurrentState = JourneyState.Stopped;
        JourneySucceeded?.Invoke(this);
        Delete();
    }

    private void StartMoving()
    {
        _agent.IsStopped = false;
        CurrentState = JourneyState.Moving;
        var before = _owner.Position;
        NewSchedulef(StuckCheckSeconds, () =>
        {
            var minDistance = MinSpeedShare * _agent.Speed * StuckCheckSeconds;
            if (Vector3.Distance(before, _owner.Position) >= minDistance)
                before = _owner.Position;
            else
                JourneyStuck?.Invoke(this);
        });
    }

    private bool IsAtDestination()
    {
        if (!_agent.IsLive)
            return false;
        if (_closeEnough?.Invoke() == true)
            return true;
        // An agent without a path also has a remaining distance of 0, wherever it stands.
        return _agent.RemainingDistance <= 0 && (_agent.HasPath || Destination.Distance2D(_owner.Position) <= LostDistance);
    }

    private void Fail(JourneyFailReason reason)
    {
        JourneyFailed?.Invoke(this, reason);
        Delete();
    }

    private void Halt()
    {
        _agent.IsStopped = true;
        _agent.ClearPath();
    }

    private void CleanUp()
    {
        if (State == EServiceState.Suspended)
            _agent.Acceleration = _originalAcceleration;
        if (_deleteStopsWalking && _owner.SceneObject.Exists())
        {
            AnimSpeed = 0;
            Halt();
        }

        JourneySucceeded = null;
        JourneyStuck = null;
        PathFound = null;
        JourneyFailed = null;
    }
}
