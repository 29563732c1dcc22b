using System;
using GameEngine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Smoothly adjusts an animator's walk speed to the relative speed of a navigation agent. Not used at present.</summary>
public sealed class PathAnimator(Animator animator, NavAgent agent) : Service
{
    /// <summary>The rate at which the speed approaches its target while accelerating, per second.</summary>
    public const float AccelLerp = 5;

    /// <summary>The rate at which the speed approaches its target while decelerating, per second.</summary>
    public const float DecelLerp = 5;

    /// <summary>The distance to the end of the path at which the walk animation fades out, in metres.</summary>
    public const float DecelDistance = 0.05f;

    /// <summary>The walk speed at which the first step counts as finished.</summary>
    private const float FirstStepSpeed = 0.8f;

    private bool _firstStepPending;
    private bool _running;
    private float _currentAnimSpeed;

    public float AnimSpeed
    {
        get => animator.GetFloat(ActorAnimations.Parameters.WalkSpeed);
        set => animator.SetFloat(ActorAnimations.Parameters.WalkSpeed, value);
    }

    /// <summary>Starts the walk animation, which makes a fast first step however slowly the agent starts.</summary>
    public void Accelerate()
    {
        _firstStepPending = true;
        _running = true;
    }

    public void Decelerate() => _running = false;

    protected override void Step()
    {
        base.Step();
        if (!animator.SceneObject.ActiveInScene || !agent.IsOnMesh)
        {
            _currentAnimSpeed = 0;
            return;
        }

        var target = TargetSpeed();
        var lerp = target > _currentAnimSpeed ? AccelLerp : DecelLerp;
        _currentAnimSpeed = float.Lerp(_currentAnimSpeed, target, Math.Min(1, DeltaTimeSeconds * lerp));
        if (_currentAnimSpeed >= FirstStepSpeed)
            _firstStepPending = false;
        AnimSpeed = _currentAnimSpeed;
    }

    private float TargetSpeed()
    {
        if (_firstStepPending)
            return 1;
        return _running && agent.RemainingDistance > DecelDistance ? Journey.ShareOfTopSpeed(agent) : 0;
    }
}
