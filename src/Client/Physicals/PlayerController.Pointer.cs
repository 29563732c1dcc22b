using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Guidance;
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
    /// <summary>The time within which a press still counts as a tap, in seconds.</summary>
    [EditorField]
    public const float CanStillBeATapThreshold = 0.3f;

    public const int MaxPathfindingCornerCount = 7;
    public const float MaxPathfindingDistance = 20;

    /// <summary>The greatest distance in pixels by which the pointer may move and still hold the touched object.</summary>
    private const float HoldPixels = 50;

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

    /// <summary>
    /// The greatest distance in metres at which a crumb behind a learning object, such as an animal or a fruit, gets the tap. The colliders of learning
    /// objects are too large.
    /// </summary>
    private const float CrumbDepthMetres = 6;

    /// <summary>
    /// The greatest distance in metres at which a present, a friend or the goal of the trail behind a crumb gets the tap, and not the crumb. Other doors
    /// and games, and things to play with, such as trees and benches, only get it where they are seen in front of the crumb. The same holds for a
    /// door that is the goal, if the crumb is the picture of a word.
    /// </summary>
    private const float GoalDepthMetres = 1;

    /// <summary>The greatest distance in metres at which a doorway behind a student gets the tap, because classmates step out of doorways.</summary>
    private const float StudentDepthMetres = 3;

    /// <summary>
    /// The greatest distance in metres at which a game behind a student gets the tap, if the student does not answer taps. Such students walk past games.
    /// </summary>
    private const float PassedGameMetres = 4;

    /// <summary>
    /// The distance between a tap and a walking friend up to which the tap means the friend, in metres. Until a child taps, the friend has walked on.
    /// </summary>
    private const float WalkingFriendMetres = 1;

    /// <summary>The distance between a tapped toy's side and the player who walks up to it, in metres.</summary>
    private const float ToyGapMetres = 0.4f;

    /// <summary>The height of a friend's middle.</summary>
    private const float FriendMiddleMetres = 0.6f;

    /// <summary>A tap has been in vain if the player has moved less than this since the press began, in metres.</summary>
    private const float LeastStepMetres = 0.3f;

    private static readonly Animation Shrugging = new("Shrug");

    private MouseState _mouseState;
    private bool _holdMoving;
    private Transient? _holdingDown;
    private Interactable? _holdOnInteractable;
    private Vector2 _holdInitialMousePos;
    private Vector2? _holdLatestMousePos;
    private double _startWalkingTime;
    private Vector3 _pressStart;
    private bool _hasToyReacted;

    /// <summary>
    /// The place of the coin that the press means, or the place on the ground that the tutorial's hand showed there, or the place beside the toy that
    /// reacts, if any. The coin and the hand may be gone before the press ends, and a tap on a toy also touches the ground behind it, where it would hide
    /// the player.
    /// </summary>
    private Vector3? _pressedPlace;

    private Vector2 _pressedPlacePointer;
    private bool _isCoinPressed;

    /// <summary>What the tutorial's hand showed where the press began, if anything. It may be off screen, and the hand gone before the press ends.</summary>
    private RaycastResult? _shownByHand;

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

    /// <summary>Where coins were seen a moment ago.</summary>
    public CoinSightings CoinSightings { get; } = new();

    /// <summary>Whether the child may steer the player now, wherever the pointer is.</summary>
    public bool IsFreeToMove =>
        !DenialOfMoving && !GameManager.PlayerIsInDialogue() && YesNoPrompt.Current == null
        && !InteractBlockers.Exists(static blocker => !blocker.IsDeleted) && _startInteractionTween == null && !IsAboutToSwitchArea;

    private bool IsPressed => _mouseState is MouseState.LatchStarted or MouseState.HoldToMove;

    /// <summary>The interactable that the pointer holds; null once the pointer has moved away.</summary>
    public Interactable? Held =>
        _holdOnInteractable is { IsInstatiated: true } && _holdLatestMousePos is { } latest && Vector2.Distance(latest, _holdInitialMousePos) < HoldPixels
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

    public bool CanMove() => CanMove(_holdLatestMousePos ?? VelmontInput.mousePosition);

    public bool CanMove(Vector2 screenPoint) => IsFreeToMove && !DialogueHud.HasControlOfMouse && GameCanvas.CanvasCamera.PixelArea.Contains(screenPoint);

    public RaycastResult GetRaycastResultAtMousePos(Vector2 screenPoint) => Scope.RaycastPriority(
        GameCamera.VirtualCameraRender.RayThrough(screenPoint), float.PositiveInfinity, Layers.GROUND.ToMask() | Layers.INTERACT.ToMask());

    public bool ShouldCancelCurrentInteraction(RaycastResult result) => _currentInteractable != null && result.Physical != _currentInteractable;

    public void DoTapMove(Vector2 screenPoint)
    {
        var result = FindTarget(screenPoint, isNewPress: false);
        if (!result.HitSomething || _currentInteractable != null)
            return;
        if (result.Physical is Interactable interactable)
        {
            if (interactable.CanInteract())
            {
                EndAnimationAndSelect(interactable);
            }
            else if (IsPlayingDefaultAnimation())
            {
                // Walk on to where the press was leading, which is how a tap collects a coin.
                Agent.IsStopped = false;
            }

            return;
        }

        _targetInteractable = null;
        // A tap on the backdrop of an area hits it high above the ground.
        if (!IsStatic && !DenialOfMoving)
            WalkToTap(result.HitInfo.Point with { Y = Position.Y }, mayBeInVain: !_hasToyReacted && !_isCoinPressed);
    }

    /// <returns>Whether the player is able to follow the pointer.</returns>
    public bool DoHoldMove(RaycastResult result)
    {
        if (DenialOfMoving || IsStatic)
            return false;
        Latch(result);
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

    /// <summary>Finds what lies under a screen point. A crumb of the trail counts as the ground below it, not as what is seen behind it.</summary>
    /// <param name="isNewPress">Whether a press begins here, which also finds a friend who walks past.</param>
    private RaycastResult FindTarget(Vector2 screenPoint, bool isNewPress)
    {
        var result = LookPastStudent(GetRaycastResultAtMousePos(screenPoint), screenPoint);
        // A press on a coin or a toy means its place until it ends, because the game behind a coin must not get the tap, and the ground behind a toy would
        // hide the player. A press at the hand means what the hand shows, but a place only until the player has arrived, so that a held finger then leads on.
        var keepsPlace = Vector2.Distance(screenPoint, _pressedPlacePointer) < HoldPixels;
        if (keepsPlace && _pressedPlace is { } place && (_isCoinPressed || _shownByHand == null || Position.Distance2D(place) > LeastStepMetres))
            return OnGround(place);
        if (keepsPlace && _shownByHand is { Physical: Interactable { IsInstatiated: true } } shown)
            return shown;
        if (TutorialTarget?.Invoke(screenPoint) is { } intended)
            return intended;
        if (FindCrumb(screenPoint, result) is { } crumb)
            return OnGround(crumb.Position);
        // A toy in front of a friend takes the tap. Once tapped, it hops away from under the pointer.
        if (result.Physical is Actor && (_hasToyReacted || SceneryToy.IsBefore(screenPoint, result.HitInfo.Distance)))
            return OnGround(result.HitInfo.Point);
        if (result is not { HitSomething: true, Physical: null })
            return result;
        if (GroundTarget is { } lead)
            return OnGround(lead(result.HitInfo.Point));
        return isNewPress ? result with { Physical = FindWalkingFriend(screenPoint) } : result;

        RaycastResult OnGround(Vector3 point) => new() { HitSomething = true, HitInfo = result.HitInfo with { Point = point } };
    }

    /// <summary>Finds the place of a coin that the child means, although a game, a friend or a door is at the pressed point by now.</summary>
    private Vector3? FindVanishedCoin(Vector2 screenPoint)
    {
        if (_currentInteractable != null || _shownByHand != null)
            return null;
        return GetRaycastResultAtMousePos(screenPoint).Physical is Interactable and not CollectableCoin ? CoinSightings.FindVanished(screenPoint) : null;
    }

    /// <summary>Finds the crumb that a tap means, if it does not mean the touched object.</summary>
    private static BreadCrumbs.Crumb? FindCrumb(Vector2 screenPoint, RaycastResult touched)
    {
        if (BreadCrumbs.Instance is not { VisibleCrumbs.Count: > 0 } trail)
            return null;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        var inSight = trail.FindCrumb(ray, float.MaxValue) is { Physical: { } shown } seen && IsInSight(ray, shown)
            && (touched.Physical == null || !ShowsPicture(touched.Physical, ray)) ? seen : null;
        // The picture of a word looks like a thing of its own. A door behind it would carry off a child who only wants to touch the pictured animal.
        if (touched.Physical is DoorwayTrigger && inSight is { Type: BreadCrumbPhysical.CrumbType.Icon })
            return inSight;
        // The trail often leads past these, and their colliders are larger than their pictures, so a crumb can be in sight behind a collider.
        var isPassed = touched.Physical is DynamicInteractable or NewInteractiveObject or ActivityLauncherPhysical or DoorwayTrigger
            && touched.Physical != trail.FindGoal();
        if (isPassed && inSight != null)
            return inSight;
        var range = touched.HitSomething ? touched.HitInfo.Distance : float.MaxValue;
        range += touched.Physical switch
        {
            DynamicInteractable => CrumbDepthMetres,
            Interactable when !isPassed => -GoalDepthMetres,
            _ => 0,
        };
        return trail.FindCrumb(ray, range);
    }

    /// <summary>Whether nothing solid stands between the camera and the point of a ray that is nearest to a crumb.</summary>
    private static bool IsInSight(Ray ray, BreadCrumbPhysical crumb)
    {
        return GameCamera.VirtualCameraRender.HasClearViewOf(FindNearestPoint(ray, crumb.Position), crumb.SceneObject);
    }

    /// <summary>Whether a ray meets a flat picture or an animated figure of an object. These are not solid, but they hide what is behind them.</summary>
    private static bool ShowsPicture(Physical physical, Ray ray) => physical.SceneObject.GetBelow<Renderer>().Exists(renderer =>
    {
        var bounds = Interactable.RestingBounds(renderer);
        return renderer is SpriteRenderer or SkinnedMeshRenderer
            && Vector3.Distance(bounds.Centre, FindNearestPoint(ray, bounds.Centre)) < bounds.Size.Y / 2;
    });

    private static Vector3 FindNearestPoint(Ray ray, Vector3 place) => ray.PointAt(Vector3.Dot(place - ray.Origin, ray.Direction));

    /// <summary>
    /// Finds the doorway or game that a touched student hides. Otherwise the player would only walk up to it, and the child would wait in vain.
    /// </summary>
    private static RaycastResult LookPastStudent(RaycastResult touched, Vector2 screenPoint)
    {
        if (touched.Physical is not Student student)
            return touched;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        var distance = touched.HitInfo.Distance;
        var hidden = Scope.RaycastAll(ray, distance + PassedGameMetres, Layers.INTERACT.ToMask()).Find(hit => hit.Physical switch
        {
            DoorwayTrigger => hit.HitInfo.Distance < distance + StudentDepthMetres,
            ActivityLauncherPhysical game => !student.CanInteract() && game.CanInteract(),
            _ => false,
        });
        return hidden.HitSomething ? hidden : touched;
    }

    /// <summary>Finds the friend who walks past a screen point, unless the point is that of a toy.</summary>
    private static Actor? FindWalkingFriend(Vector2 screenPoint)
    {
        if (GameManager.PlayerIsInActivity() || SceneryToy.Find(screenPoint) != null)
            return null;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        return AreaManager.Instance?.Current?.NPCManager.NPCs.Values.Select(static npc => npc.Actor)
            .FirstOrDefault(friend => friend is { IsInstatiated: true, IsActive: true, IsMoving: true } && IsNear(friend));

        bool IsNear(Actor friend)
        {
            var middle = friend.Position + Vector3.UnitY * FriendMiddleMetres;
            return Vector3.Distance(FindNearestPoint(ray, middle), middle) < WalkingFriendMetres
                && GameCamera.VirtualCameraRender.HasClearViewOf(middle, friend.SceneObject);
        }
    }

    /// <summary>Lets scenery react to a press that means nothing else, even if a classmate who takes no taps stands in front of it.</summary>
    /// <returns>The toy that reacts, if any.</returns>
    private static SceneryToy? TapToy(RaycastResult pressed, Vector2 screenPoint)
    {
        var meansScenery = pressed.Physical == null || (pressed.Physical is Student student && !student.CanInteract());
        return meansScenery && !GameManager.PlayerIsInActivity() ? SceneryToy.Tap(screenPoint) : null;
    }

    /// <summary>
    /// Finds the place at the side of a tapped toy to which the player walks, if the tapped ground lies behind the toy and is not that of a crumb.
    /// </summary>
    private Vector3? FindPlaceBeside(SceneryToy? toy, Vector3 tappedGround)
    {
        var isCrumb = BreadCrumbs.Instance?.VisibleCrumbs.Any(crumb => crumb.Position == tappedGround) == true;
        if (toy == null || isCrumb)
            return null;
        var camera = GameCamera.VirtualCameraRender.Transform.Position;
        var goal = FindReachable(tappedGround with { Y = Position.Y });
        var isBehind = Vector3.Distance(camera, goal) > Vector3.Distance(camera, toy.FindMiddle());
        return isBehind ? toy.FindPlaceBeside(Position, ToyGapMetres) : null;
    }

    private void FollowPress()
    {
        var isNewPress = _mouseState == MouseState.Unlatched;
        if (isNewPress)
        {
            NearestNameTag.EndHiding();
            _hasToyReacted = false;
            _pressedPlacePointer = VelmontInput.mousePosition;
            _shownByHand = TutorialTarget?.Invoke(_pressedPlacePointer);
            _pressedPlace = FindVanishedCoin(_pressedPlacePointer);
            _isCoinPressed = _pressedPlace != null;
        }

        var result = FindTarget(VelmontInput.mousePosition, isNewPress);
        if (ShouldCancelCurrentInteraction(result))
            LeaveInteraction(result);
        else if (_currentInteractable == null)
            DoHoldMove(result);
        else if (VelmontInput.GetMouseButtonDown(0))
            (_currentInteractable as NewInteractiveObject)?.ReactToTap();
    }

    /// <summary>
    /// Ends the interaction because of a press elsewhere, which has no other effect. But if the tutorial's hand points there, the press also means what the
    /// hand shows.
    /// </summary>
    private void LeaveInteraction(RaycastResult pressed)
    {
        var isAtHand = TutorialTarget?.Invoke(VelmontInput.mousePosition) != null;
        var playsOn = _currentInteractable is NewInteractiveObject { UsesLoopingAnimation: false };
        CancelCurrentInteraction();
        // Such an animation has no exit, and would hold the player for seconds in which taps seem lost.
        if (playsOn)
            PlayAnimationOnce(ActorAnimations.Default, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        if (isAtHand)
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
        var isTap = state == MouseState.LatchStarted || (state == MouseState.HoldToMove && held == null && !IsPlayingDefaultAnimation());
        // A friend may have been touched narrowly, or have stopped elsewhere than under the pointer.
        if (isTap && latest is { } point && held is not Actor)
        {
            DoTapMove(point);
            _particles.StopInstant();
        }
        else if (held?.CanInteract() == true)
        {
            EndAnimationAndSelect(held);
        }
    }

    /// <summary>
    /// Makes the player use an interactable as <see cref="SelectedInteractable"/> does, but also in the middle of an animation, such as a pose in new
    /// clothes. The player ends it and walks there first, as after a tap on the ground.
    /// </summary>
    /// <param name="touched">An interactable that can be used now.</param>
    private void EndAnimationAndSelect(Interactable touched)
    {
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

    private void Latch(RaycastResult pressed)
    {
        _holdLatestMousePos = VelmontInput.mousePosition;
        if (_mouseState == MouseState.Unlatched)
        {
            _mouseState = MouseState.LatchStarted;
            _holdInitialMousePos = VelmontInput.mousePosition;
            _holdOnInteractable = null;
            _targetInteractable = null;
            _startWalkingTime = Clock.Game + CanStillBeATapThreshold;
            _pressStart = Position;
            var toy = TapToy(pressed, _holdInitialMousePos);
            _hasToyReacted = toy != null;
            _isCoinPressed |= pressed.Physical is CollectableCoin;
            _pressedPlace ??= _isCoinPressed ? pressed.Physical!.Position : FindShownPlace() ?? FindPlaceBeside(toy, pressed.HitInfo.Point);
            StopMoving();
            Agent.Speed = HoldMetresPerSecond;
        }

        if (_mouseState != MouseState.LatchStarted || Clock.Game <= _startWalkingTime)
            return;
        _mouseState = MouseState.HoldToMove;
        _holdingDown = NewTransient();
        OnHoldToMoveStarted?.Invoke(_holdingDown);
    }

    private Vector3? FindShownPlace() => _shownByHand is { Physical: null } shown ? shown.HitInfo.Point : null;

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
    /// Whether the pointer only comes across something to play with. A child who steers the player past it does not want to play.
    /// </summary>
    private bool IsOnlyPassed(Interactable touched) =>
        touched is NewInteractiveObject && touched != _holdOnInteractable && _mouseState == MouseState.HoldToMove;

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
        if (IsPlayingDefaultAnimation() && Agent.Enabled)
        {
            Agent.IsStopped = false;
            Agent.Destination = target;
        }

        _particles.SetPosition(Agent.HasPath ? Agent.Destination : target);
    }

    /// <param name="mayBeInVain">Whether nothing answers the tap if the player cannot get any nearer.</param>
    private void WalkToTap(Vector3 point, bool mayBeInVain)
    {
        if (!GameManager.PlayerIsInActivity())
            _player.SetPlayerOutlineActive(true);
        if (Speed <= NegligibleMetresPerSecond)
            Speed = LeastTapMetresPerSecond;
        // Walk on to where the press was leading until the journey has found its path, so that the player does not halt in between.
        Agent.IsStopped = false;
        var goal = FindReachable(point);
        var journey = WalkToWorldPoint(
            goal, allowPartialPath: true, JourneySpeed.Default, MaxPathfindingCornerCount, MaxPathfindingDistance,
            found => TappingCircle.Spawn(goal with { Y = found.Destination.Y }, false));
        if (journey == null)
            return;
        if (mayBeInVain)
        {
            journey.JourneySucceeded += _ => ShrugIfInVain();
            journey.JourneyFailed += (_, _) => ShrugIfInVain();
        }

        journey.Deleted += _ => WalkedToNewPoint?.Invoke();
    }

    /// <summary>Shows that the player cannot get any nearer to a tapped place. Otherwise the tap would seem lost.</summary>
    private void ShrugIfInVain()
    {
        if (Position.Distance2D(_pressStart) >= LeastStepMetres || GameManager.PlayerIsInActivity())
            return;
        NewCoroutine(TurnAndShrug);
        TappedInVain?.Invoke();
    }

    private IEnumerator TurnAndShrug()
    {
        yield return _player.LookAt(GameCamera.Instance!.ControllerPosition, tween: true);
        if (!IsMoving && !IsPressed && _currentInteractable == null)
            React(Shrugging);
    }

    /// <summary>
    /// Returns the point itself, or, if a walk there would be refused, the nearest acceptable point on the straight line to it. So a tap behind
    /// a hedge or a house leads the player up to it.
    /// </summary>
    private Vector3 FindReachable(Vector3 point)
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
                && Journey.IsWithinLimits(path, MaxPathfindingCornerCount, MaxPathfindingDistance))
                return candidate;
        }

        return Position;
    }
}
