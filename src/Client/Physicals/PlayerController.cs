using System;
using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Guidance;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Turns taps and drags into movement of the player and interactions with the touched objects.</summary>
public sealed partial class PlayerController : ActorController
{
    /// <summary>The time without input after which the pointer's particles end, in milliseconds.</summary>
    private const int ParticleResetMilliseconds = 100;

    /// <summary>The player also uses something if her walk to it ends within this distance of its place, in metres.</summary>
    private const float BlockedReach = 1;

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

    /// <summary>Raised when the walk after a tap on the ground has ended, successfully or not. Not used at present.</summary>
    public event Action? WalkedToNewPoint;

    /// <summary>Raised when a press has become too long to be a tap, with a transient that ends with the press.</summary>
    public event Action<Transient>? OnHoldToMoveStarted;

    /// <summary>Whether a doorway is about to take the player to another area.</summary>
    public bool IsAboutToSwitchArea { get; set; }

    /// <summary>False while the player reads a storybook in the world. Nothing checks it at present, so it does not prevent walking.</summary>
    public bool AllowWalking { get; set; } = true;

    /// <summary>Transients that prevent the player from walking and interacting while any of them is alive.</summary>
    public List<Transient> InteractBlockers { get; } = [];

    public override bool IsMoving => base.IsMoving || _holdMoving;

    public bool IsInteractingWithNewInteractiveObject => _currentInteractable != null;

    public bool HasInteractionTweenStarted => _startInteractionTween != null;

    /// <summary>Whether the player uses something or is walking to it.</summary>
    public bool IsHeadingFor(Interactable target) => _currentInteractable == target || _targetInteractable == target;

    public void MoveToArea(Area area)
    {
        CancelCurrentInteraction();
        UpdateAreaMask();
        if (area.SpawnPoint is not { } spawn)
            return;
        Agent.Warp(area.ShouldValidateSpawnPoint ? NearestNavMeshPoint(spawn.Position) : spawn.Position);
        Transform.Rotation = spawn.Rotation;
    }

    /// <summary>Makes the player walk to an interactable and use it, unless the player is busy.</summary>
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

    /// <summary>Makes the player stop and use an interactable, unless the player is about to leave the area or the play time is over.</summary>
    public void StartInteraction(Interactable interactable)
    {
        var isPlayTimeOver = GameManager.TimerFinished() && !GameManager.PlayerIsInActivity();
        if (IsAboutToSwitchArea || isPlayTimeOver)
            return;
        var target = _targetInteractable;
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

    /// <summary>Ends the walk, and no longer uses what it leads to. Otherwise a game's question could open behind the screen that stops the player.</summary>
    public override void StopMoving()
    {
        _targetInteractable = null;
        base.StopMoving();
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
        // The end of a press must not count as a tap when input returns after another screen, for example.
        if (_mouseState != MouseState.Unlatched && (!_receivesInput || !CanMove()))
            AbandonPress();
        _receivesInput = false;
        if (_currentInteractable is { IsDeleted: true })
            InteractionEnded();
        if (CurrentJourney == null && Animator.Controller != null)
            UpdateWalkAnimation();
        FacePathDirection();
    }

    /// <summary>Updates the walk animation while the player follows the pointer. The pace depends on the pointer's distance.</summary>
    private void UpdateWalkAnimation()
    {
        var pace = JourneySpeed.Default;
        DetermineJourneySpeed(ref pace);
        Journey.AdjustJourneySpeed(ref pace, pace, Position, Agent.Destination);
        SetAnimFloat(ActorAnimations.Parameters.WalkSpeed, Journey.GetMaxAnimSpeed(pace) * Journey.ShareOfTopSpeed(Agent));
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
            if (_targetInteractable != target || IsDeleted || _player.IsDeleted)
                return;
            if (!target.IsDeleted && (target.IsCloseEnough(_player) || Position.Distance2D(target.InteractionPoint) <= BlockedReach))
                StartInteraction(target);
            else
                _targetInteractable = null;
        };
    }

    private void TurnAndInteract(Interactable interactable)
    {
        var turn = _player.LookAt(interactable.InteractRotation, tween: true);
        _startInteractionTween = turn;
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
