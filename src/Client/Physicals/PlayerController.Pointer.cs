using System;
using System.Collections;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas.Triggers;
using Client.InteractiveWorld;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

// A press steers the player immediately. If it ends soon, it was a tap, and a journey takes over.
public sealed partial class PlayerController
{
    /// <summary>The time after which a press counts as steering, in seconds. If it ends soon after that, it was a slow tap.</summary>
    [EditorField]
    public const float CanStillBeATapThreshold = 0.3f;

    public const int MaxPathfindingCornerCount = 7;
    public const float MaxPathfindingDistance = 20;

    /// <summary>The greatest distance by which the pointer may move and still hold the touched object, in pixels of the reference resolution.</summary>
    private const float HoldReferencePixels = 50;

    /// <summary>
    /// The longest press that still leads the player to its place, in seconds. Many young children press a mouse button slowly. The player follows the
    /// pointer from the start of a press, and would stop after a step.
    /// </summary>
    internal const float SlowTapSeconds = 0.5f;

    /// <summary>The agent's speed while the player follows the pointer, in metres per second.</summary>
    private const float HoldMetresPerSecond = 2.5f;

    /// <summary>The walking speed after a tap if the player's own speed is negligible, in metres per second.</summary>
    private const float LeastTapMetresPerSecond = 0.2f;

    private const float NegligibleMetresPerSecond = 0.001f;

    /// <summary>The time in the jump animation at which the player begins to land.</summary>
    private const float LandingStartSeconds = 0.5166f;

    private const float LandingCrossfadeSeconds = 0.05f;

    /// <summary>The distance between the points at which a way towards an unreachable place is looked for, in metres.</summary>
    private const float DetourStepMetres = 0.5f;

    /// <summary>The greatest difference between the straight line and a way that does not lead round something, in metres.</summary>
    private const float DirectDetourMetres = 2;

    /// <summary>The greatest distance from the walkable ground at which a tapped place belongs to it, in metres.</summary>
    private const float WalkableMarginMetres = 1;

    /// <summary>A tap has been in vain if the player has moved less than this since the press began, in metres.</summary>
    internal const float LeastStepMetres = 0.3f;

    private static readonly Animation Shrugging = new("Shrug");

    private MouseState _mouseState;
    private bool _holdMoving;
    private Transient? _holdingDown;
    private Interactable? _holdOnInteractable;
    private Vector2 _holdInitialMousePos;
    private Vector2? _holdLatestMousePos;
    private double _startWalkingTime;
    private Vector3 _placeAtPress;
    private PressMeaning? _press;

    /// <summary>The latest frame in which the button was held and the player was free to move.</summary>
    private long _latestPressedFrame;

    private bool _receivesInput;

    /// <summary>
    /// The stages of a press: none, possibly a tap, and steering the player. After the press has started or ended an interaction, the rest of it
    /// is ignored.
    /// </summary>
    private enum MouseState
    {
        Unlatched = 0,
        LatchStarted = 1,
        HoldToMove = 2,
        Ignored = 3,
    }

    /// <summary>
    /// Says what a tap on a screen point means while a tutorial points at something, or null if it means nothing special. So a child who taps the
    /// pointing hand reaches its target, and not what happens to stand before the target or below the hand.
    /// </summary>
    public Func<Vector2, RaycastResult?>? TutorialTarget { get; set; }

    /// <summary>Says to which place a tap on the ground leads, if that is not always the tapped one. So a game can forgive taps that narrowly miss.</summary>
    public Func<Vector3, Vector3>? GroundTarget { get; set; }

    /// <summary>Where coins and tapped crumbs were seen a moment ago.</summary>
    public PickupSightings PickupSightings { get; } = new();

    /// <summary>Whether the child may steer the player now, wherever the pointer is.</summary>
    public bool IsFreeToMove =>
        !DenialOfMoving && !GameManager.PlayerIsInDialogue() && YesNoPrompt.Current == null
        && !InteractBlockers.Exists(static blocker => !blocker.IsDeleted) && _startInteractionTween == null && !IsAboutToSwitchArea;

    /// <summary>The greatest distance by which the pointer may move and still hold the touched object, in pixels of the window.</summary>
    internal static float HoldPixels => HoldReferencePixels * GameCanvas.RenderScale;

    private bool IsPressed => _mouseState is MouseState.LatchStarted or MouseState.HoldToMove;

    /// <summary>The interactable that the pointer holds; null once the pointer has moved away.</summary>
    public Interactable? Held =>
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
        if (_mouseState == MouseState.Ignored && (!VelmontInput.GetMouseButton(0) || VelmontInput.GetMouseButtonDown(0)))
            _mouseState = MouseState.Unlatched;
        if (!CanMove())
        {
            _particles.Disable();
            return;
        }

        _particleResetTimer.Reset();
        if (_mouseState == MouseState.Ignored)
            return;
        if (VelmontInput.GetMouseButton(0) || VelmontInput.GetMouseButtonDown(0))
            FollowPress();
        else
            EndPress();
    }

    /// <summary>Ignores a finger that is held down now until it moves away or is lifted, because it cannot mean what appears at this moment.</summary>
    /// <param name="isLooking">Whether the child is still looking or listening, so that movements of the finger do not count yet.</param>
    public void IgnoreHeldPress(Func<bool> isLooking)
    {
        if (!VelmontInput.GetMouseButton(0))
            return;
        IgnorePress();
        // Independent of the player, who may be suspended or receive no input while the finger is lifted and pressed again.
        _ = new Coroutine(() => EndIgnoring(isLooking));
    }

    public bool CanMove() => CanMove(_holdLatestMousePos ?? VelmontInput.mousePosition);

    public bool CanMove(Vector2 screenPoint) => IsFreeToMove && !DialogueHud.HasControlOfMouse && GameCanvas.CanvasCamera.PixelArea.Contains(screenPoint);

    public RaycastResult GetRaycastResultAtMousePos(Vector2 screenPoint) => Scope.RaycastPriority(
        GameCamera.VirtualCameraRender.RayThrough(screenPoint), float.PositiveInfinity, Layers.GROUND.ToMask() | Layers.INTERACT.ToMask());

    public bool ShouldCancelCurrentInteraction(RaycastResult result) => _currentInteractable != null && result.Physical != _currentInteractable;

    public void DoTapMove(Vector2 screenPoint) => DoTapMove(FindTarget(screenPoint, isNewPress: false));

    private void DoTapMove(RaycastResult result)
    {
        if (!result.HitSomething || _currentInteractable != null)
            return;
        if (result.Physical is Interactable interactable)
        {
            if (interactable.CanInteract())
            {
                EndAnimationAndSelect(interactable);
            }
            else if (!interactable.IsUsedInTurn && IsPlayingDefaultAnimation())
            {
                // Walk on to where the press was leading, which is how a tap collects a coin.
                Agent.IsStopped = false;
            }

            return;
        }

        if (HasTurnsLeft)
            return;
        _targetInteractable = null;
        _waiting.Clear();
        // A tap on the backdrop of an area hits it high above the ground.
        if (!IsStatic && !DenialOfMoving)
            WalkToTap(result.HitInfo.Point with { Y = Position.Y }, mayBeInVain: _press?.IsAnswered != true);
    }

    /// <returns>Whether the player is able to follow the pointer.</returns>
    public bool DoHoldMove(RaycastResult result)
    {
        if (DenialOfMoving || IsStatic)
            return false;
        Latch(result);
        if (_mouseState == MouseState.HoldToMove)
            SteerOnFromToy();
        if (Held is { InteractionRequiresTapRelease: false } held)
        {
            if (held.IsCloseEnough(_player))
                SelectByHolding(held);
        }
        else if (result.HitSomething)
        {
            FollowPointer(result);
        }
        else
        {
            _particles.Disable();
        }

        return true;
    }

    /// <summary>
    /// Lets a long press that began on a toy mean whatever lies under the pointer, once the player has gone to the toy and the view has moved with her.
    /// </summary>
    private void SteerOnFromToy()
    {
        var pointer = VelmontInput.mousePosition;
        // The way ends at the shore if the toy is a boat, for example.
        var hasReachedToy = !IsYoungPress && _press is { Toy: not null, Place: not null } && Agent.HasPath && Agent.RemainingDistance < LeastStepMetres;
        if (hasReachedToy && SceneryToy.Find(pointer) != _press!.Toy)
        {
            _press.Toy = null;
            _press.Place = null;
        }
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
        var pointer = VelmontInput.mousePosition;
        // A press on what the player is using stays unlatched, so the mouse state does not tell when it began.
        var isSamePress = _latestPressedFrame == Clock.FrameNumber - 1 && _press?.IsAtStart(pointer) == true;
        var isNewPress = _mouseState == MouseState.Unlatched && !isSamePress;
        _latestPressedFrame = Clock.FrameNumber;
        if (isNewPress)
        {
            _press = FindMeaning(pointer);
        }

        var result = FindTarget(pointer, isNewPress);
        if (isNewPress)
            _press!.Target = result;
        if (ShouldCancelCurrentInteraction(result))
            LeaveInteraction(result);
        else if (_currentInteractable == null)
            DoHoldMove(result);
    }

    /// <summary>Finds what a new press means. A quick further tap means the same as the first, and a toy reacts to it again.</summary>
    private PressMeaning FindMeaning(Vector2 pointer)
    {
        var shown = TutorialTarget?.Invoke(pointer);
        // The classmate may have walked on and uncovered a friend or a crumb. Games and fruit do not count, because the camera may have moved them there.
        if (shown != null || _press?.Repeat(pointer) is not { } repetition || (repetition.RepeatsClassmate && IsFriendOrCrumbAt(pointer)))
            return new PressMeaning(pointer, shown) { Place = FindVanishedPickup(pointer) };
        repetition.Toy?.React();
        return repetition;
    }

    /// <summary>
    /// Ends the interaction because of a press elsewhere, which has no other effect. But if the tutorial's hand points there, the press also means what the
    /// hand shows.
    /// </summary>
    private void LeaveInteraction(RaycastResult pressed)
    {
        var playsOn = _currentInteractable is NewInteractiveObject { UsesLoopingAnimation: false };
        CancelCurrentInteraction();
        // Such an animation has no exit, and would hold the player for seconds in which taps seem lost.
        if (playsOn)
            PlayAnimationOnce(ActorAnimations.Default, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        if (_press is { IsAtHand: true })
        {
            DoHoldMove(pressed);
            return;
        }

        IgnorePress();
        TapToy(pressed, VelmontInput.mousePosition);
        InteractionTappedAway?.Invoke();
    }

    private void EndPress()
    {
        var state = _mouseState;
        var latest = _holdLatestMousePos;
        var held = Held;
        ReleasePress();
        // A player who is still getting up, for example, could not follow the pointer, so a long press counts as a tap, too.
        var isSlowTap = state == MouseState.HoldToMove && IsSlowTap(latest);
        var isLongTap = state == MouseState.HoldToMove && held == null && (isSlowTap || !IsPlayingDefaultAnimation());
        var isTap = state == MouseState.LatchStarted || isLongTap;
        if (state == MouseState.HoldToMove && !isSlowTap)
            _waiting.Clear();
        // A friend may have been touched narrowly, or have stopped elsewhere than under the pointer.
        if (isTap && latest is { } point && held is not Actor)
        {
            // The camera has followed the player since the start of a slow tap, so something else may lie under the pointer now.
            DoTapMove(isSlowTap && _press?.Goal is { } goal ? RaycastResult.OnGround(goal) : FindTarget(point, isNewPress: false));
            _particles.StopInstant();
        }
        else if (held?.CanInteract() == true)
        {
            EndAnimationAndSelect(held);
        }
    }

    /// <summary>Whether the present or latest press has been short enough for a tap.</summary>
    private bool IsYoungPress => Clock.Game < _startWalkingTime - CanStillBeATapThreshold + SlowTapSeconds;

    private bool IsSlowTap(Vector2? end) => end is { } point && Vector2.Distance(point, _holdInitialMousePos) < HoldPixels && IsYoungPress;

    /// <summary>
    /// Makes the player use an interactable as <see cref="SelectedInteractable"/> does, but also in the middle of an animation, such as a pose in new
    /// clothes. The player ends it and walks there first, as after a tap on the ground.
    /// </summary>
    /// <param name="touched">An interactable that can be used now.</param>
    private void EndAnimationAndSelect(Interactable touched)
    {
        if (touched.IsUsedInTurn)
        {
            WaitForTurn(touched);
            return;
        }

        _waiting.Clear();
        if (IsPlayingDefaultAnimation() || touched.InteractAtDistance || IsStatic || _currentInteractable != null)
        {
            SelectedInteractable(touched);
            return;
        }

        touched.PreInteract(_player);
        Approach(touched);
    }

    /// <summary>Ends the press. A player who was following the pointer stops.</summary>
    private void ReleasePress()
    {
        if (!IsPressed)
            return;
        if (CurrentJourney == null)
            Agent.IsStopped = true;
        _mouseState = MouseState.Unlatched;
        _holdLatestMousePos = null;
        _particles.Disable();
        _holdingDown?.Delete();
    }

    private void IgnorePress()
    {
        ReleasePress();
        _mouseState = MouseState.Ignored;
    }

    /// <summary>A routine that lets a press count again once the finger has been lifted, or has moved away when the child no longer looks.</summary>
    private IEnumerator EndIgnoring(Func<bool> isLooking)
    {
        var start = VelmontInput.mousePosition;
        while (VelmontInput.GetMouseButton(0) && Vector2.Distance(VelmontInput.mousePosition, start) < HoldPixels)
        {
            yield return null;
            if (isLooking())
                start = VelmontInput.mousePosition;
        }

        if (_mouseState == MouseState.Ignored)
            _mouseState = MouseState.Unlatched;
    }

    private void Latch(RaycastResult pressed)
    {
        _holdLatestMousePos = VelmontInput.mousePosition;
        if (_mouseState == MouseState.Unlatched)
        {
            _mouseState = MouseState.LatchStarted;
            _holdInitialMousePos = VelmontInput.mousePosition;
            _holdOnInteractable = null;
            _startWalkingTime = Clock.Game + CanStillBeATapThreshold;
            _placeAtPress = Position;
            if (_press is { Place: null, RepeatsClassmate: false })
                NotePlace(_press, pressed);
            if (!WalksOnWhilePressed(pressed.Physical))
                InterruptWalk();
        }

        if (_mouseState != MouseState.LatchStarted || Clock.Game <= _startWalkingTime)
            return;
        _mouseState = MouseState.HoldToMove;
        if (IsWalkingInTurn)
            InterruptWalk();
        _holdingDown = NewTransient();
        OnHoldToMoveStarted?.Invoke(_holdingDown);
    }

    private void NotePlace(PressMeaning press, RaycastResult pressed)
    {
        if (pressed is { HitSomething: true, Physical: null })
            press.Ground = pressed.HitInfo.Point;
        press.Toy = TapToy(pressed, _holdInitialMousePos);
        press.Crumb = IsCrumbAt(pressed.HitInfo.Point) ? pressed.HitInfo.Point : null;
        if (press.Crumb is { } crumb)
            PickupSightings.AddTappedCrumb(_holdInitialMousePos, crumb);
        // The player walks to the side of a tapped toy, so that neither hides the other.
        var besideToy = press.Crumb == null ? press.Toy?.FindPlaceBeside(Position, ToyGapMetres) : null;
        if (besideToy != null)
            VisitStarted?.Invoke();
        press.Place = pressed.Physical is CollectableCoin coin ? coin.Position : press.ShownPlace ?? besideToy;
    }

    private void FollowPointer(RaycastResult target)
    {
        _holdOnInteractable = target.Physical is Interactable touched && touched.CanInteract() && !IsOnlyPassed(touched) ? touched : null;
        if (_holdOnInteractable != null)
        {
            _particles.Disable();
            HoldOn(_holdOnInteractable);
        }
        else
        {
            _particles.Enable();
            SteerTo(target.HitInfo.Point);
        }
    }

    /// <summary>
    /// Whether the pointer only comes across something to play with, or something behind the crumb at which it has led the player. A child who steers the
    /// player past it does not want to play.
    /// </summary>
    private bool IsOnlyPassed(Interactable touched) =>
        _press?.IsAtCrumb(VelmontInput.mousePosition) == true
        || (touched is NewInteractiveObject or DynamicInteractable && touched != _holdOnInteractable && _mouseState == MouseState.HoldToMove);

    /// <summary>Leads the player to the interactable under the pointer, and selects it within reach, unless that requires the pointer's release.</summary>
    private void HoldOn(Interactable held)
    {
        _holdInitialMousePos = VelmontInput.mousePosition;
        // A touched friend stops at once. Otherwise the child would have to chase him.
        if (held is Actor && _mouseState == MouseState.LatchStarted)
            held.PreInteract(_player);
        if (!held.IsCloseEnough(_player))
            SteerTo(FindSidePlace(held) ?? held.InteractionPoint);
        else if (held.InteractionRequiresTapRelease)
            SteerTo(Position);
        else
            SelectByHolding(held);
    }

    private void SelectByHolding(Interactable held)
    {
        IgnorePress();
        if (held.CanInteract())
            EndAnimationAndSelect(held);
    }

    private void SteerTo(Vector3 target)
    {
        _holdMoving = true;
        if (!IsWalkingInTurn && IsPlayingDefaultAnimation() && Agent.Enabled)
        {
            Agent.IsStopped = false;
            Agent.Destination = target;
        }

        _particles.SetPosition(Agent.HasPath ? Agent.Destination : target);
    }

    /// <param name="mayBeInVain">Whether nothing answers the tap if the player cannot get any nearer.</param>
    /// <returns>The walk; null while moving is denied.</returns>
    private Journey? WalkToTap(Vector3 point, bool mayBeInVain)
    {
        if (!GameManager.PlayerIsInActivity())
            _player.SetPlayerOutlineActive(true);
        if (Speed <= NegligibleMetresPerSecond)
            Speed = LeastTapMetresPerSecond;
        // Walk on to where the press was leading until the journey has found its path, so that the player does not halt in between.
        Agent.IsStopped = false;
        var goal = FindReachable(point, goesRound: IsReachable(point));
        var journey = WalkToWorldPoint(
            goal, allowPartialPath: true, JourneySpeed.Default, MaxPathfindingCornerCount, MaxPathfindingDistance,
            found => TappingCircle.Spawn(goal with { Y = found.Destination.Y }, false));
        if (journey == null)
            return null;
        if (mayBeInVain)
        {
            journey.JourneySucceeded += _ => ShrugIfInVain();
            journey.JourneyFailed += (_, _) => ShrugIfInVain();
        }

        journey.Deleted += _ => WalkedToNewPoint?.Invoke();
        return journey;
    }

    /// <summary>Shows that the player cannot get any nearer to a tapped place. Otherwise the tap would seem lost.</summary>
    private void ShrugIfInVain()
    {
        if (Position.Distance2D(_placeAtPress) >= LeastStepMetres || GameManager.PlayerIsInActivity())
            return;
        NewCoroutine(() => TurnAndReact(GameCamera.Instance!.ControllerPosition, Shrugging));
        TappedInVain?.Invoke();
    }

    private IEnumerator TurnAndReact(Vector3 target, Animation animation)
    {
        yield return _player.LookAt(target, tween: true);
        if (!IsMoving && !IsPressed && _currentInteractable == null)
            React(animation);
    }

    /// <summary>Whether a way leads to a point, however long it is.</summary>
    private bool IsReachable(Vector3 point)
    {
        var path = new NavPath();
        return Navigation.NearestPoint(point, WalkableMarginMetres, Agent.AreaMask, out var ground)
            && Agent.FindPath(ground, path) && path.Status == NavPathStatus.Complete;
    }

    /// <summary>
    /// Returns the point itself, or, if a walk there would be refused, the nearest acceptable point on the straight line to it. So a tap behind
    /// a hedge or a house leads the player up to it.
    /// </summary>
    /// <param name="goesRound">
    /// Whether the way may lead round something. It must not if the point lies in a closed pen, for example, because the player would end up behind the pen.
    /// </param>
    private Vector3 FindReachable(Vector3 point, bool goesRound)
    {
        // After an interaction the agent may still be disabled and find no path. The walk enables it.
        if (!Agent.Enabled)
            return point;
        var path = new NavPath();
        var total = Vector3.Distance(Position, point);
        // A path is at least as long as the straight line, so no walk reaches beyond the limit.
        for (var distance = MathF.Min(total, MaxPathfindingDistance); distance > 0; distance -= DetourStepMetres)
        {
            var candidate = Vector3.Lerp(Position, point, distance / total);
            if (NearestWalkablePoint(candidate) is { } ground && Agent.FindPath(ground, path)
                && Journey.IsWithinLimits(path, MaxPathfindingCornerCount, MaxPathfindingDistance) && (goesRound || IsDirect(path, distance)))
                return candidate;
        }

        return Position;
    }

    private static bool IsDirect(NavPath path, float distance) =>
        path.Status == NavPathStatus.Complete && NavigationHelper.GetTotalDist(path) < distance + DirectDetourMetres;
}
