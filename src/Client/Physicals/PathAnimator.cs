using System;
using GameEngine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Eases the walk of an animator towards the speed of an agent.</summary>
public sealed class PathAnimator(Animator animator, NavAgent agent) : Service
{
    /// <summary>The share of the difference that is made up in a second.</summary>
    private const float Easing = 5;

    private const float DecelDistance = 0.05f;
    private const float FirstStepSpeed = 0.8f;

    private bool _firstStepPending;
    private bool _running;
    private float _currentAnimSpeed;

    public float AnimSpeed
    {
        get => animator.GetFloat(ActorAnimations.Parameters.WalkSpeed);
        set => animator.SetFloat(ActorAnimations.Parameters.WalkSpeed, value);
    }

    /// <summary>The first step is taken briskly, however slowly the agent sets out.</summary>
    public void Accelerate() => _firstStepPending = _running = true;

    public void Decelerate() => _firstStepPending = _running = false;

    protected override void Step()
    {
        base.Step();
        if (!animator.SceneObject.ActiveInScene || !agent.IsOnMesh)
        {
            _currentAnimSpeed = 0;
            return;
        }

        var target = _firstStepPending ? 1 : _running && agent.RemainingDistance > DecelDistance ? Journey.ShareOfTopSpeed(agent) : 0;
        AnimSpeed = _currentAnimSpeed = float.Lerp(_currentAnimSpeed, target, Math.Min(1, DeltaTimeSeconds * Easing));
        _firstStepPending &= _currentAnimSpeed < FirstStepSpeed;
    }
}
