using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas.Triggers;
using Client.Screens.Common;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

// A press steers the player immediately. If it ends soon, it was a tap, and a journey takes over.
public sealed partial class PlayerController
{
    /// <summary>The time after which a press is no longer a tap, in seconds.</summary>
    [EditorField]
    public const float CanStillBeATapThreshold = 0.3f;

    /// <summary>The longest path on which the player follows a tap, in metres. Corners are not limited: round a table there can be ten within 5 m.</summary>
    public const float MaxPathfindingDistance = 20;

    /// <summary>The greatest distance by which the pointer may move and still hold the touched object.</summary>
    private const float HoldPixels = 50;

    /// <summary>The agent's speed while the player follows the pointer, in metres per second.</summary>
    private const float HoldMetresPerSecond = 2.5f;

    /// <summary>The walking speed after a tap if the player's own speed is negligible, in metres per second.</summary>
    private const float LeastTapMetresPerSecond = 0.2f;

    private const float NegligibleMetresPerSecond = 0.001f;

    /// <summary>The time in the jump animation at which the player begins to land.</summary>
    private const float LandingStartSeconds = 0.5166f;

    private const float LandingCrossfadeSeconds = 0.05f;

    private MouseState _mouseState;

    /// <summary>Whether a press has started or ended an interaction. The rest of it is ignored.</summary>
    private bool _lockedUntilMouseUp;

    private bool _holdMoving;
    private bool _receivesInput;
    private Transient? _holdingDown;
    private Interactable? _holdOnInteractable;
    private Vector2 _holdInitialMousePos;
    private Vector2? _holdLatestMousePos;
    private double _startWalkingTime;

    /// <summary>The stages of a press: none, possibly a tap, and steering the player.</summary>
    private enum MouseState
    {
        Unlatched = 0,
        LatchStarted = 1,
        HoldToMove = 2,
    }

    /// <summary>The interactable that the pointer holds; null once the pointer has moved away.</summary>
    private Interactable? Held =>
        _holdOnInteractable is { IsInstatiated: true, IsDeleted: false } && _holdLatestMousePos is { } latest
        && Vector2.Distance(latest, _holdInitialMousePos) < HoldPixels
            ? _holdOnInteractable
            : null;

    /// <summary>Processes the pointer. Called in each frame in which the world receives input.</summary>
    public void HandleInput()
    {
        _holdMoving = false;
        _receivesInput = true;
        if (WrenfoldApp.Configuration is { AllowCheats: true } && Pointer.WentDown(1))
        {
            DoTeleportCheat();
            return;
        }

        // The pointer may also have been released while the world received no input, for example during a dialogue.
        if (!VelmontInput.GetMouseButton(0) || VelmontInput.GetMouseButtonDown(0))
            _lockedUntilMouseUp = false;
        if (!CanMove())
        {
            _particles.Disable();
            return;
        }

        _particleResetTimer.Reset();
        if (_lockedUntilMouseUp)
            return;
        if (VelmontInput.GetMouseButton(0) || VelmontInput.GetMouseButtonDown(0))
            FollowPress();
        else
            EndPress();
    }

    public bool CanMove() => CanMove(_holdLatestMousePos ?? VelmontInput.mousePosition);

    public bool CanMove(Vector2 screenPoint)
    {
        InteractBlockers.RemoveAll(static blocker => blocker.IsDeleted);
        return !DenialOfMoving && !DialogueHud.HasControlOfMouse && YesNoPrompt.Current == null
            && InteractBlockers.Count == 0 && _startInteractionTween == null && !IsAboutToSwitchArea
            && GameCanvas.CanvasCamera.PixelArea.Contains(screenPoint);
    }

    public RaycastResult GetRaycastResultAtMousePos(Vector2 screenPoint) => Scope.RaycastPriority(
        GameCamera.VirtualCameraRender.RayThrough(screenPoint), float.PositiveInfinity, Layers.GROUND.ToMask() | Layers.INTERACT.ToMask());

    public bool ShouldCancelCurrentInteraction(RaycastResult result) => _currentInteractable != null && result.Physical != _currentInteractable;

    public void DoTapMove(Vector2 screenPoint)
    {
        var result = GetRaycastResultAtMousePos(screenPoint);
        if (!result.HitSomething || _currentInteractable != null)
            return;
        if (result.Physical is Interactable interactable)
        {
            SelectedInteractable(interactable);
            return;
        }

        _targetInteractable = null;
        if (!IsStatic && !DenialOfMoving)
            WalkToTap(result.HitInfo.Point);
    }

    /// <returns>Whether the player is able to follow the pointer.</returns>
    public bool DoHoldMove(RaycastResult result)
    {
        if (DenialOfMoving || IsStatic)
            return false;
        Latch();
        if (Held is { InteractionRequiresTapRelease: false } held)
        {
            if (held.IsCloseEnough(_player))
                SelectByHolding(held);
        }
        else if (!result.HitSomething)
        {
            _particles.Disable();
        }
        else if (result.Physical is Interactable touched && touched.CanInteract())
        {
            _particles.Disable();
            HoldOn(touched);
        }
        else
        {
            _holdOnInteractable = null;
            _particles.Enable();
            SteerTo(result.HitInfo.Point);
        }

        return true;
    }

    /// <summary>Teleports the player to the ground under the pointer.</summary>
    public void DoTeleportCheat()
    {
        var ray = GameCamera.VirtualCameraRender.RayThrough(VelmontInput.mousePosition);
        if (IsStatic || !Physics.RayCast(ray, out var hit, mask: Layers.GROUND.ToMask()))
            return;
        var from = Position;
        var jump = hit.Point - from;
        Warp(hit.Point, Rotations.FromEuler(0, Yaw.Of(jump), 0));
        PlayAnimationOnce(StudentAnimControllerAnimations.GenderJump, 0, LandingStartSeconds, LandingCrossfadeSeconds);
        // The camera has to follow across every threshold on the way.
        foreach (var crossed in Scope.RaycastAll(new Ray(from + Vector3.UnitY / 2, Vector3.Normalize(jump)), jump.Length(), Layers.Default.ToMask()))
        {
            if (crossed.Physical is CameraThresholdTrigger threshold)
                threshold.PlayerCrossedCameraThreshold(threshold);
        }
    }

    private void FollowPress()
    {
        var result = GetRaycastResultAtMousePos(VelmontInput.mousePosition);
        if (ShouldCancelCurrentInteraction(result))
        {
            _lockedUntilMouseUp = true;
            AbandonPress();
            CancelCurrentInteraction();
        }
        else
        {
            DoHoldMove(result);
        }
    }

    private void EndPress()
    {
        var state = _mouseState;
        var latest = _holdLatestMousePos;
        var held = Held;
        _mouseState = MouseState.Unlatched;
        _holdLatestMousePos = null;
        if (state == MouseState.LatchStarted && latest is { } point)
        {
            // The player walks on to where the press was leading until a journey takes over. This is also how a tap collects a coin.
            DoTapMove(point);
            _particles.StopInstant();
        }
        else if (state == MouseState.HoldToMove)
        {
            StopFollowing();
            if (held != null)
                SelectedInteractable(held);
        }
    }

    /// <summary>Ends a press that another screen or an interaction interrupts.</summary>
    private void AbandonPress()
    {
        _mouseState = MouseState.Unlatched;
        _holdLatestMousePos = null;
        StopFollowing();
    }

    private void StopFollowing()
    {
        if (CurrentJourney == null)
            Agent.IsStopped = true;
        _particles.Disable();
        _holdingDown?.Delete();
    }

    private void Latch()
    {
        _holdLatestMousePos = VelmontInput.mousePosition;
        if (_mouseState == MouseState.Unlatched)
        {
            _mouseState = MouseState.LatchStarted;
            _holdInitialMousePos = VelmontInput.mousePosition;
            _holdOnInteractable = null;
            _startWalkingTime = Clock.Game + CanStillBeATapThreshold;
            StopMoving();
            Agent.Speed = HoldMetresPerSecond;
        }

        if (_mouseState != MouseState.LatchStarted || Clock.Game <= _startWalkingTime)
            return;
        _mouseState = MouseState.HoldToMove;
        _holdingDown = NewTransient();
        OnHoldToMoveStarted?.Invoke(_holdingDown);
    }

    /// <summary>Leads the player to the interactable under the pointer, and selects it within reach, unless that requires the pointer's release.</summary>
    private void HoldOn(Interactable held)
    {
        _holdOnInteractable = held;
        _holdInitialMousePos = VelmontInput.mousePosition;
        if (!held.IsCloseEnough(_player))
            SteerTo(held.InteractionPoint);
        else if (held.InteractionRequiresTapRelease)
            SteerTo(Position);
        else
            SelectByHolding(held);
    }

    private void SelectByHolding(Interactable held)
    {
        _lockedUntilMouseUp = true;
        AbandonPress();
        SelectedInteractable(held);
    }

    private void SteerTo(Vector3 target)
    {
        _holdMoving = true;
        if (IsPlayingDefaultAnimation() && Agent.Enabled)
        {
            Agent.IsStopped = false;
            Agent.Destination = target;
        }

        _particles.SetPosition(Agent.HasPath ? Agent.Destination : target);
    }

    private void WalkToTap(Vector3 point)
    {
        if (!GameManager.PlayerIsInActivity())
            _player.SetPlayerOutlineActive(true);
        if (Speed <= NegligibleMetresPerSecond)
            Speed = LeastTapMetresPerSecond;
        var journey = WalkToWorldPoint(
            point, allowPartialPath: true, maxDist: MaxPathfindingDistance, onPathFound: _ => TappingCircle.Spawn(point, false));
        journey?.Deleted += _ => WalkedToNewPoint?.Invoke();
    }
}
