using System;
using System.Collections.Generic;
using Client.Activities;
using Client.Areas;
using Client.Areas.Guidance;
using GameEngine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Turns the child's taps and drags into walks, and into interactions with what was touched.</summary>
public sealed partial class PlayerController : ActorController
{
    /// <summary>The sparkles end when no input has come for so many milliseconds.</summary>
    private const int ParticleResetMilliseconds = 100;

    /// <summary>From standing to running takes a sixth of a second.</summary>
    private const float PaceChange = 6;

    private readonly Player _player;
    private readonly DragWalkParticles _particles;
    private readonly Timer _particleResetTimer;
    private Interactable? _targetInteractable;
    private Interactable? _currentInteractable;
    private Transient? _startInteractionTween;

    public PlayerController(Player player, SceneObject sceneObject, DragWalkParticles particles) : base(player, sceneObject)
    {
        _player = player;
        _particles = particles;
        Name = nameof(PlayerController);
        AvoidancePriority = 0;
        _particleResetTimer = NewSchedule(ParticleResetMilliseconds, particles.Disable);
        if (AreaManager.Instance is not { } areas)
            return;
        BreadCrumbs.Create(player);
        areas.AreaEntered += AreaEntered;
        areas.OnTransitionCompleted += TransitionCompleted;
        Deleted += _ =>
        {
            areas.AreaEntered -= AreaEntered;
            areas.OnTransitionCompleted -= TransitionCompleted;
        };
    }

    /// <summary>Raised when the walk after a tap on the ground is over, however it went.</summary>
    public event Action? WalkedToNewPoint;

    /// <summary>Raised with something that ends when the finger lifts.</summary>
    public event Action<Transient>? OnHoldToMoveStarted;

    /// <summary>Set by a doorway, until the transition is over.</summary>
    public bool IsAboutToSwitchArea { get; set; }

    /// <summary>A note that activities leave for each other; input does not ask for it.</summary>
    public bool AllowWalking { get; set; } = true;

    /// <summary>While one of these lives, the child can neither walk nor use anything.</summary>
    public List<Transient> InteractBlockers { get; } = [];

    public override bool IsMoving => base.IsMoving || _holdMoving;

    public bool IsInteractingWithNewInteractiveObject => _currentInteractable != null;

    public bool HasInteractionTweenStarted => _startInteractionTween != null;

    public void MoveToArea(Area area)
    {
        CancelCurrentInteraction();
        UpdateAreaMask();
        if (area.SpawnPoint is not { } spawn)
            return;
        Agent.Warp(area.ShouldValidateSpawnPoint ? NearestGround(spawn.Position) : spawn.Position);
        Transform.Rotation = spawn.Rotation;
    }

    /// <summary>Goes to something and uses it, unless the child is busy.</summary>
    public void SelectedInteractable(Interactable interactable)
    {
        if (_currentInteractable != null || !interactable.CanInteract() || !IsPlayingDefaultAnimation())
            return;
        interactable.PreInteract(_player);
        if (interactable.InteractAtDistance)
            interactable.Interact(_player);
        else if (interactable.IsCloseEnough(_player))
            StartInteraction(interactable);
        else if (!IsStatic)
            Approach(interactable);
    }

    public void StartInteraction(Interactable interactable)
    {
        if (IsAboutToSwitchArea || GameManager.TimerFinished() && ActivityManager.Instance?.Current == null)
            return;
        // Forgotten first: the end of the walk would begin the interaction once more.
        var target = _targetInteractable;
        _targetInteractable = null;
        StopMoving();
        (target as Actor)?.ActorController.StopMoving();
        if (interactable.SnapToInteractPosition)
            Warp(interactable.InteractionPoint, Rotation);
        if (_startInteractionTween != null)
            return;

        _currentInteractable = interactable;
        interactable.OnInteractEnded -= InteractionEnded;
        interactable.OnInteractEnded += InteractionEnded;
        if (interactable.FaceToInteract)
            TurnAndInteract(interactable);
        else
            interactable.Interact(_player);
    }

    public void CancelCurrentInteraction()
    {
        if (_currentInteractable == null)
            return;
        _currentInteractable.EndInteraction();
        InteractionEnded();
    }

    public void InteractionEnded()
    {
        _currentInteractable?.OnInteractEnded -= InteractionEnded;
        _currentInteractable = null;
        if (!IsDeleted)
            Animator.SetReturnToDefault(true);
    }

    protected override void Step()
    {
        if (_mouseState != MouseState.Unlatched && !CanMove())
            LetGo();
        if (_currentInteractable is { IsDeleted: true })
            InteractionEnded();
        if (CurrentJourney == null && Animator.Controller != null)
            KeepStep();
        FacePathDirection();
    }

    /// <summary>Moves the legs of a child that follows a finger. The pace changes with the finger's distance, and must not jump with it.</summary>
    private void KeepStep()
    {
        var pace = JourneySpeed.Default;
        DetermineJourneySpeed(ref pace);
        Journey.AdjustJourneySpeed(ref pace, pace, Position, Agent.Destination);
        var wanted = Journey.GetMaxAnimSpeed(pace) * Journey.ShareOfTopSpeed(Agent);
        var shown = Animator.GetFloat(ActorAnimations.Parameters.WalkSpeed);
        var most = PaceChange * DeltaTimeSeconds;
        SetAnimFloat(ActorAnimations.Parameters.WalkSpeed, Math.Clamp(wanted, shown - most, shown + most));
    }

    private void AreaEntered(Area area) => StopMoving();

    private void TransitionCompleted(Area area) => IsAboutToSwitchArea = false;

    private void Approach(Interactable target)
    {
        _targetInteractable = null;
        if (WalkToWorldPoint(target.InteractionPoint, allowPartialPath: true, closeEnough: () => target.IsCloseEnough(_player)) is not { } journey)
            return;
        _targetInteractable = target;
        journey.DependsOn(target);
        journey.Deleted += _ =>
        {
            if (_targetInteractable == target && !IsDeleted && !_player.IsDeleted && !target.IsDeleted && target.IsCloseEnough(_player))
                StartInteraction(target);
        };
    }

    private void TurnAndInteract(Interactable interactable)
    {
        var turn = _startInteractionTween = _player.LookAt(interactable.InteractRotation, tween: true);
        turn.Name = "StartInteractionTween_" + interactable.SceneObjectName;
        turn.Deleted += _ =>
        {
            _startInteractionTween = null;
            // A change of area may have cancelled the interaction during the turn.
            if (!_player.IsDeleted && !interactable.IsDeleted && _currentInteractable == interactable)
                interactable.Interact(_player);
        };
    }
}
