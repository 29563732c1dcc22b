using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.InteractiveWorld;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>Turns taps and drags into movement of the player and interactions with the touched objects.</summary>
public sealed partial class PlayerController : ActorController
{
    /// <summary>The time without input after which the pointer's particles end, in milliseconds.</summary>
    private const int ParticleResetMilliseconds = 100;

    /// <summary>The maximum change of the animator's walk speed per second.</summary>
    private const float MaxPaceChange = 6;

    /// <summary>The distance in metres from which a player uses something whose place another child has taken.</summary>
    private const float BlockedReach = 1;

    /// <summary>The distance to the side of a launcher's middle at which the player uses it, as a share of the launcher's reach.</summary>
    private const float SideShare = 0.9f;

    /// <summary>The distance behind a launcher's middle at which the player uses it, as a share of the launcher's reach.</summary>
    private const float DepthShare = 0.3f;

    private const float SideSearchMetres = 0.1f;

    /// <summary>The distance from the place beside a launcher within which the player need not walk there, in metres.</summary>
    private const float SideToleranceMetres = 0.2f;

    /// <summary>The distance to the side of a visited thing's middle at which the player stops.</summary>
    private const float VisitSideMetres = 0.9f;

    /// <summary>The distance from a visited thing's middle within which the player need not walk there.</summary>
    private const float VisitReachMetres = 1.5f;

    private readonly Player _player;
    private readonly DragWalkParticles _particles;
    private readonly Timer _particleResetTimer;
    private Interactable? _targetInteractable;
    private Interactable? _currentInteractable;
    private Transient? _startInteractionTween;
    private Service? _reaction;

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

    /// <summary>Raised when a press beside the used object has ended the interaction, and had no other effect.</summary>
    public event Action? InteractionTappedAway;

    /// <summary>Raised when the player cannot get any nearer to a tapped place.</summary>
    public event Action? TappedInVain;

    /// <summary>Raised when the player sets off for something to play with, such as an animal, a fruit, a toy or a bench.</summary>
    public event Action? VisitStarted;

    /// <summary>Whether a doorway is about to take the player to another area.</summary>
    public bool IsAboutToSwitchArea { get; set; }

    /// <summary>False while the player reads a storybook in the world. Nothing checks it at present, so it does not prevent walking.</summary>
    public bool AllowWalking { get; set; } = true;

    /// <summary>Transients that prevent the player from walking and interacting while any of them is alive.</summary>
    public List<Transient> InteractBlockers { get; } = [];

    public override bool IsMoving => base.IsMoving || _holdMoving;

    public bool IsInteractingWithNewInteractiveObject => _currentInteractable != null;

    /// <summary>What the player uses or walks up to, if anything.</summary>
    public Interactable? Chosen => _currentInteractable ?? _targetInteractable;

    /// <summary>
    /// Whether the player uses something or walks up to it. Things that lead nowhere do not count, such as the bed, in which she can lie for any time.
    /// </summary>
    public bool IsOccupied => Chosen is not (null or NewInteractiveObject { LeadsNowhere: true });

    public bool HasInteractionTweenStarted => _startInteractionTween != null;

    /// <summary>Whether the player uses something or is on the way to it, after a tap or led by a held finger.</summary>
    public bool IsHeadingFor(Interactable target) => Chosen == target || Held == target;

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
        else if (interactable.IsCloseEnough(_player) && FindSidePlace(interactable) == null)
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

    /// <summary>Plays an animation once, and ends it early when the player starts moving.</summary>
    public void React(Animation animation)
    {
        PlayAnimationOnce(animation);
        _reaction?.Delete();
        _reaction = NewService();
        _reaction.Tick += () =>
        {
            if (!IsMoving)
                return;
            if (IsPlayingAnimation(animation))
                PlayAnimationOnce(ActorAnimations.Default, crossfadeDuration: Actor.UsualCrossfadeSeconds);
            _reaction.Delete();
        };
    }

    /// <summary>
    /// Makes the player walk to the side of something that has answered a tap from afar, or up to the fence in front of it, and react there.
    /// </summary>
    public void Visit(Interactable thing, Animation? reaction)
    {
        var middle = thing.Position;
        var isAway = !IsStatic && !GameManager.PlayerIsInActivity() && Position.Distance2D(middle) > VisitReachMetres;
        if (isAway && FindVisitPlace(thing) is { } place)
        {
            if (WalkToTap(place, mayBeInVain: false) is not { } walk)
                return;
            VisitStarted?.Invoke();
            if (reaction != null)
                walk.JourneySucceeded += _ => NewCoroutine(() => TurnAndReact(middle, reaction));
        }
        else if (reaction != null)
        {
            React(reaction);
        }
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
        _nextTurnTime = Clock.Game + TurnSeconds;
        if (!IsDeleted)
            Animator.SetReturnToDefault(true);
    }

    protected override void Step()
    {
        InteractBlockers.RemoveAll(static blocker => blocker.IsDeleted);
        // The end of a press must not count as a tap when input returns after another screen, for example.
        if (IsPressed && (!_receivesInput || !CanMove()))
            ReleasePress();
        _receivesInput = false;
        if (_currentInteractable is { IsDeleted: true })
            InteractionEnded();
        if (CurrentJourney == null && Animator.Controller != null)
            UpdateWalkAnimation();
        FacePathDirection();
        TakeTurn();
    }

    /// <summary>Updates the walk animation while the player follows the pointer. The pace depends on the pointer's distance, so changes are smoothed.</summary>
    private void UpdateWalkAnimation()
    {
        var pace = JourneySpeed.Default;
        DetermineJourneySpeed(ref pace);
        Journey.AdjustJourneySpeed(ref pace, pace, Position, Agent.Destination);
        var wanted = Journey.GetMaxAnimSpeed(pace) * Journey.ShareOfTopSpeed(Agent);
        var shown = Animator.GetFloat(ActorAnimations.Parameters.WalkSpeed);
        var most = MaxPaceChange * DeltaTimeSeconds;
        SetAnimFloat(ActorAnimations.Parameters.WalkSpeed, Math.Clamp(wanted, shown - most, shown + most));
    }

    private void AreaEntered(Area area)
    {
        _press = null;
        StopMoving();
    }

    private void TransitionCompleted(Area area) => IsAboutToSwitchArea = false;

    private void Approach(Interactable target, bool canRepeat = true)
    {
        _targetInteractable = null;
        // A second walk goes to the interactable itself, in case the place beside it cannot be reached.
        var sidePlace = canRepeat ? FindSidePlace(target) : null;
        Func<bool>? isCloseEnough = sidePlace == null ? () => target.IsCloseEnough(_player) : null;
        if (WalkToWorldPoint(sidePlace ?? target.InteractionPoint, allowPartialPath: true, closeEnough: isCloseEnough) is not { } journey)
            return;
        _targetInteractable = target;
        _blockedUntil = 0;
        if (target is NewInteractiveObject)
            VisitStarted?.Invoke();
        var hasArrived = false;
        journey.DependsOn(target);
        // Somebody may stand at the place beside the interactable.
        journey.JourneyStuck += stuck =>
        {
            _blockedUntil = Clock.Game + BlockedSeconds;
            if (target.IsCloseEnough(_player))
                stuck.Delete();
        };
        journey.JourneySucceeded += _ => hasArrived = true;
        journey.Deleted += _ =>
        {
            if (_targetInteractable != target || IsDeleted || _player.IsDeleted)
                return;
            if (target.IsDeleted)
            {
                _targetInteractable = null;
                return;
            }

            // An agent that loses its path in a crowd stops up to a metre before the end. While another child stands there, a second walk gets no nearer.
            var isBlocked = hasArrived && !canRepeat && Position.Distance2D(target.InteractionPoint) <= BlockedReach;
            if (isBlocked || target.IsCloseEnough(_player))
                StartInteraction(target);
            else if (hasArrived && canRepeat)
                Approach(target, canRepeat: false);
            else
                _targetInteractable = null;
        };
    }

    /// <summary>
    /// Finds the place beside a launcher to which the player has to walk. In front of it she would turn her back to the camera, and behind it her face would
    /// be hidden. Returns null if she stands there already or no side is free, and for all other interactables.
    /// </summary>
    private Vector3? FindSidePlace(Interactable target)
    {
        if (IsStatic || target is not ActivityLauncherPhysical { ActivityLauncherRuntimeObject.UseInteractionPoint: false })
            return null;
        var ahead = Vector3.Normalize(GameCamera.VirtualCameraRender.Transform.Forward.SetY(0));
        var behind = target.Position + ahead * DepthShare * target.InteractRange;
        var place = FindFreeSide(target, behind, SideShare * target.InteractRange);
        return place is { } side && Position.Distance2D(side) > SideToleranceMetres ? side : null;
    }

    /// <summary>
    /// Finds the place to which the player walks to visit something. That is the free ground beside it or, if a fence is in the way, the last place before
    /// the fence. Returns null if she is nearly there, or if neither side can be walked on.
    /// </summary>
    private Vector3? FindVisitPlace(Interactable thing)
    {
        if (FindFreeSide(thing, thing.Position with { Y = Position.Y }, VisitSideMetres) is not { } side)
            return null;
        var place = FindReachable(side, goesRound: false);
        return Position.Distance2D(place) > DetourStepMetres ? place : null;
    }

    /// <summary>
    /// Finds the ground to the left or the right of an interactable as the camera sees it, preferably on the player's side. Returns null if neither side can
    /// be walked on, or if classmates stand there.
    /// </summary>
    /// <param name="middle">The point between the two sides.</param>
    private Vector3? FindFreeSide(Interactable target, Vector3 middle, float metres)
    {
        var nearerSide = GameCamera.VirtualCameraRender.Transform.Right * metres;
        if (Vector3.Dot(Position - middle, nearerSide) < 0)
            nearerSide = -nearerSide;
        foreach (var place in (ReadOnlySpan<Vector3>)[middle + nearerSide, middle - nearerSide])
        {
            var isFree = Navigation.NearestPoint(place, SideSearchMetres, Agent.AreaMask, out var ground)
                && target.IsCloseEnough(ground) && AreaManager.Instance?.Current?.IsAmongClassmates(ground) != true;
            if (isFree)
                return ground;
        }

        return null;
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
