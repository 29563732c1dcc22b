using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas.Guidance;
using Client.InteractiveWorld;
using Client.Layouts.Activities.Common.UITutorial.TutorialHand;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Common.UITutorial;

/// <summary>
/// The hand that shows the child what to do. A gesture stays until the returned transient is deleted, another gesture is shown, or the target that it follows
/// disappears.
/// </summary>
public sealed partial class TutorialHand(Scope scope) : Physical(scope)
{
    /// <summary>The radius around the target in which a tap counts as one on the hand unless it means a toy, in canvas units.</summary>
    /// <remarks>The animation sometimes lifts the hand off its target.</remarks>
    private const float TargetRadius = 55;

    private const string RingName = "Ring";

    private const string WayName = "WayOfHand";

    private const float DragSeconds = 1.5f;

    /// <summary>The time for which the hand rests at the end of its way.</summary>
    private const float DragPauseSeconds = 0.7f;

    /// <summary>The time for which the hand taps on each of several choices.</summary>
    private const float SecondsPerChoice = 3.2f;

    /// <summary>The rotation in degrees with which the hand points from above, leaning to the right.</summary>
    private static readonly Vector3 FromAbove = new(0, 0, 125);

    /// <summary>The rotation in degrees with which the hand points from the right.</summary>
    public static readonly Vector3 FromTheRight = new(0, 0, 90);

    /// <summary>The points of a choice that the hand touches, from (-1, -1) at its lower left corner to (1, 1) at its upper right corner.</summary>
    private static readonly Vector2 LowerHalf = new(0, -0.4f);
    private static readonly Vector2 UpperHalf = new(0.1f, 0.2f);

    /// <summary>The gestures that follow something to tap in the world, oldest first.</summary>
    private static readonly List<(Transient Gesture, Interactable Target)> Pointings = [];

    /// <summary>The hand that taps on something at present, or null.</summary>
    private static TutorialHand? _tappingHand;

    private TutorialHandLayout _layout = null!;
    private Dictionary<GestureType, SceneObject> _gestures = [];
    private Service? _shown;

    public enum GestureType
    {
        None,
        Tapping,
        Pointing,
        NoNo,
        ThumpUp,
        Okay,
        Grasp,
        Flicking,
        TapAndHold,
        Sliding,
        Swipe,
    }

    /// <summary>The latest gesture of any hand, as long as it lasts.</summary>
    public static Transient? CurrentGesture { get; private set; }

    /// <summary>What a hand shows the child to tap in the world, as long as it follows that object. Of several hands, the latest counts.</summary>
    public static Interactable? PointedAt => Pointings is [.., var (_, target)] ? target : null;

    /// <summary>The object that moves with the hand during a swipe. It can hold a picture or another object.</summary>
    public SceneObject SwipeObject => _layout.SwipeObject;

    public UiImage SwipeObjectImage => SwipeObject.Get<UiImage>()!;

    public override object PrefabKey => Assets.Activities.Common.UITutorial.TutorialHand;

    public override bool CanvasObject => true;

    /// <summary>The place that the fingertip touches, in screen coordinates. Some picture books show the canvas in perspective, so its depth counts.</summary>
    private Vector2 Fingertip => GameCanvas.CanvasCamera.WorldToScreen(Position).AsVector2();

    /// <summary>
    /// Finds the place to which a tapping hand leads a press. A press on the hand means the thing under the fingertip, not one that the palm covers.
    /// </summary>
    /// <param name="pressed">In screen coordinates, like the result.</param>
    /// <param name="isOnCanvas">
    /// Whether the press is meant for the canvas, where the whole way of the hand counts; false for a 2D scene, where a wrong answer may lie on that way.
    /// </param>
    /// <returns>The place of the fingertip; null if the press is not on a hand that points at something there.</returns>
    public static Vector2? FindFingertip(Vector2 pressed, bool isOnCanvas = false) =>
        _tappingHand is { } hand && hand._isOverWorld != isOnCanvas && hand.SceneObject.Exists() && hand.IsOnHand(pressed, includesWay: isOnCanvas)
            ? hand.Fingertip : null;

    /// <summary>Shows a picture that moves with the hand during a swipe; null hides it.</summary>
    public void CarryPicture(Texture? picture)
    {
        SwipeObjectImage.Enabled = picture != null;
        if (picture != null)
            SwipeObjectImage.Sprite = new Sprite(picture);
    }

    /// <summary>Shows one gesture and hides all others.</summary>
    public SceneObject? GetHandGesture(GestureType type)
    {
        if (!SceneObject.Exists())
            return null;
        foreach (var (kind, gesture) in _gestures)
            gesture.Active = kind == type;
        return _gestures.GetValueOrDefault(type);
    }

    /// <summary>Shows a gesture over an object in the world, pointing at a target if there is one.</summary>
    public Transient Gesture(GestureType type, SceneObject anchor, SceneObject? targetObject = null, bool follow = false, bool targetInCanvas = false)
    {
        var gesture = Show(type, Place, follow ? () => anchor.Exists() : null);
        if (type == GestureType.Tapping && anchor.Get<UiRect>() != null)
            LeadClicksToFingertip(gesture);
        return gesture;

        void Place()
        {
            StandOver(anchor.Transform.Position);
            if (!targetObject.Exists())
                return;
            var target = targetObject.Transform.Position;
            PointAlong(targetInCanvas ? (target - Position).AsVector2() : GameCanvas.WorldToCanvas(target) - LocalPosition.AsVector2());
        }
    }

    /// <summary>Shows a gesture at the present screen position of a point in the world.</summary>
    public Transient Gesture(GestureType type, Vector3 worldPoint) => Show(type, () => StandOver(worldPoint), null);

    /// <summary>Shows a gesture over a point in the world, which may move, until there is none.</summary>
    /// <param name="tapDistance">The distance in canvas units at which a tapping hand stays from the point, so that it does not hide a picture there.</param>
    public Transient Gesture(GestureType type, Func<Vector3?> findPoint, float tapDistance = 0)
    {
        return Show(type, Place, () => findPoint() != null, tapDistance);

        void Place()
        {
            if (findPoint() is { } point)
                StandInView(point);
        }
    }

    /// <summary>
    /// Shows a gesture over something that the player can tap in the world, and follows it. While that is off screen, the hand points along the way there.
    /// </summary>
    public Transient Gesture(GestureType type, Interactable target)
    {
        var part = Vector3.Zero;
        var gesture = Show(type, Place, () => target.IsInstatiated);
        var pointing = (gesture, target);
        Pointings.Add(pointing);
        gesture.Deleted += _ => Pointings.Remove(pointing);
        return gesture;

        void Place()
        {
            if (target.Colliders is not [var collider, ..])
            {
                StandInView(FindShownPlace(target, target.Position));
                return;
            }

            if (IsCheckDue)
                part = ChoosePart(collider.Bounds, part);
            StandInView(FindShownPlace(target, PointOf(collider.Bounds, part)));
        }
    }

    /// <summary>Moves a pointing hand from one point in the world to another, again and again.</summary>
    public Transient Drag(Vector3 from, Vector3 to)
    {
        var start = Clock.Game;
        return Show(GestureType.Pointing, Place, static () => true);

        void Place()
        {
            var seconds = (float)((Clock.Game - start) % (DragSeconds + DragPauseSeconds));
            StandOver(Vector3.Lerp(from, to, float.Min(1, seconds / DragSeconds)));
        }
    }

    /// <summary>
    /// Makes taps on the hand reach an object or point in the world for as long as a gesture is shown. A tap beside the fingertip still reaches a crumb of
    /// the trail that the child sees there.
    /// </summary>
    /// <param name="physical">The object at the point; null for the ground.</param>
    public void LeadTapsTo(Vector3 point, Transient gesture, Physical? physical = null)
    {
        LeadTaps(gesture, tap => IsOnCrumbBeside(tap) ? null : RaycastResult.OnGround(point) with { Physical = physical });

        bool IsOnCrumbBeside(Vector2 tap) =>
            SceneObject.Exists() && !IsOnHand(tap) && !IsAtTarget(tap, FingertipRadius) && PlayerController.FindSeenCrumb(tap) != null;
    }

    /// <summary>Makes taps on the hand reach a crumb of the trail. A tap beside the fingertip reaches the crumb that lies nearest to it.</summary>
    /// <param name="exceptOnLaunchers">Whether a tap on a game that the palm covers starts that game.</param>
    public void LeadTapsToTrail(Vector3 crumb, Transient gesture, bool exceptOnLaunchers = false)
    {
        LeadTaps(gesture, FindTarget);

        RaycastResult? FindTarget(Vector2 tap) =>
            exceptOnLaunchers && !IsAtTarget(tap) && IsOnLauncher(tap) ? null : RaycastResult.OnGround(FindCrumb(tap)?.Position ?? crumb);

        // The palm hides the crumbs behind it, so a tap there can only mean the one that the hand shows.
        BreadCrumbs.Crumb? FindCrumb(Vector2 tap) =>
            IsAtTarget(tap) ? BreadCrumbs.Instance?.FindCrumb(GameCamera.VirtualCameraRender.RayThrough(tap), float.MaxValue) : null;
    }

    /// <summary>Shows a gesture on an element of the canvas, pointing at another element if there is one.</summary>
    public Transient Gesture2D(GestureType type, SceneObject objectA, SceneObject? objectB = null, bool follow = false) =>
        Gesture2DWithOffset(type, objectA, Vector3.Zero, objectB, follow);

    public Transient Gesture2DWithOffset(GestureType type, SceneObject objectA, Vector3 offset, SceneObject? objectB = null, bool follow = false)
    {
        var gesture = Show(type, Place, follow ? () => objectA.Exists() && objectA.Active : null);
        if (type == GestureType.Tapping)
            LeadClicksToFingertip(gesture);
        return gesture;

        void Place()
        {
            Position = objectA.Transform.Position + offset;
            if (objectB.Exists())
                PointAlong((objectB.Transform.Position - objectA.Transform.Position).AsVector2());
        }
    }

    /// <summary>Taps on one or more elements of a canvas in turn. The fingertip touches them well inside their edges.</summary>
    /// <param name="isFromAbove">Whether the hand comes from above, because from below it would hide something else.</param>
    public Transient TapInTurn(IEnumerable<SceneObject> choices, bool isFromAbove = false)
    {
        SceneObject[] targets = [.. choices];
        var start = Clock.Game;
        var touch = isFromAbove ? UpperHalf : LowerHalf;
        SetRotation(isFromAbove ? FromAbove : Vector3.Zero);
        var gesture = Show(GestureType.Tapping, Place, () => FindTarget().Exists() && FindTarget().Active);
        LeadClicksToFingertip(gesture);
        return gesture;

        SceneObject FindTarget() => targets[(int)((Clock.Game - start) / SecondsPerChoice) % targets.Length];

        void Place()
        {
            var target = FindTarget().Get<UiRect>()!;
            var point = target.Transform.PointToWorld(new Vector3(target.Rect.Centre + target.Rect.Size / 2 * touch, 0));
            if (target.Canvas!.Mode == UiCanvasMode.World)
                StandOver(point);
            else
                Position = point;
        }
    }

    /// <summary>Turns the hand. Later gestures keep the rotation, unless they point at a target.</summary>
    public void SetRotation(Vector3 rotationDegree)
    {
        Rotation = Rotations.FromEuler(rotationDegree);
        _layout.Tapping.Transform.LocalRotation = Quaternion.Identity;
    }

    public List<Service> GetAllDependantsToOmitFromSuspension() => [.. GetDependantsRecursive().OfType<Service>(), this];

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new TutorialHandLayout(SceneObject);
        _gestures = new()
        {
            [GestureType.Tapping] = _layout.Tapping,
            [GestureType.Pointing] = _layout.Pointing,
            [GestureType.NoNo] = _layout.NoNo,
            [GestureType.ThumpUp] = _layout.ThumpUp,
            [GestureType.Okay] = _layout.Okay,
            [GestureType.Grasp] = _layout.Grasp,
            [GestureType.Flicking] = _layout.Flicking,
            [GestureType.TapAndHold] = _layout.TapAndHold,
            [GestureType.Sliding] = _layout.Sliding,
            [GestureType.Swipe] = _layout.Swipe,
        };
        GetHandGesture(GestureType.None);
    }

    private static bool IsOnLauncher(Vector2 point) =>
        GameWorldRuntime.Player.Controller.GetRaycastResultAtMousePos(point).Physical is ActivityLauncherPhysical;

    /// <summary>Whether a tap means what the hand shows. It does on the hand, and close beside the fingertip where there is nothing to play with.</summary>
    /// <param name="tap">In screen coordinates.</param>
    /// <param name="target">The place at which the hand points.</param>
    private bool IsMeantBy(Vector2 tap, Vector3 target)
    {
        if (!SceneObject.Exists())
            return false;
        return IsOnHand(tap) || IsAtTarget(tap, FingertipRadius) || ((IsAtTarget(tap) || IsOnWayOverGround(tap)) && !IsOnToy(tap, target));
    }

    /// <summary>Whether a tap on the whole way of the hand hits only the ground there, and no crumb of the trail.</summary>
    private bool IsOnWayOverGround(Vector2 tap) =>
        IsOnHand(tap, includesWay: true) && PlayerController.FindSeenCrumb(tap) == null
        && GameWorldRuntime.Player.Controller.GetRaycastResultAtMousePos(tap).Physical == null;

    /// <summary>Whether a tap beside the fingertip means a toy. The child does not mean one that the hand or its target hides.</summary>
    private bool IsOnToy(Vector2 tap, Vector3 target)
    {
        // During a game, toys do not react.
        if (GameManager.PlayerIsInActivity())
            return false;
        if (GameWorldRuntime.Player.Controller.GetRaycastResultAtMousePos(tap).Physical is DynamicInteractable or NewInteractiveObject)
            return true;
        var camera = GameCamera.VirtualCameraRender;
        return SceneryToy.IsBefore(tap, Vector3.Distance(camera.Transform.Position, target))
            && !IsOnHand(camera.WorldToScreen(SceneryToy.Find(tap)!.FindMiddle()).AsVector2());
    }

    /// <summary>Whether a point lies on the hand's picture. The rings that spread from the fingertip hide nothing.</summary>
    /// <param name="includesWay">Whether the whole way of a tapping hand counts, which moves back and forth faster than a child can aim.</param>
    internal bool IsOnHand(Vector2 screenPoint, bool includesWay = false) => SceneObject.GetBelow<UiImage>().Exists(picture =>
        picture.SceneObject.Name != RingName && (picture.SceneObject.Name == WayName ? includesWay : picture.Enabled)
        && IsUnder(picture.UiRect, screenPoint));

    private bool IsAtTarget(Vector2 screenPoint, float radius = TargetRadius) =>
        SceneObject.Get<UiRect>()!.ScreenToLocal(screenPoint, GameCanvas.CanvasCamera)?.Length() <= radius;

    /// <summary>Whether a screen point lies in the ellipse that fills a picture of the hand. The corners are transparent, so taps pass through them.</summary>
    private static bool IsUnder(UiRect rect, Vector2 screenPoint) =>
        rect.ScreenToLocal(screenPoint, GameCanvas.CanvasCamera) is { } local
        && ((local - rect.Rect.Centre) / (rect.Rect.Size / 2)).LengthSquared() <= 1;

    /// <param name="place">Moves the hand to its target.</param>
    /// <param name="canFollow">Whether the target still exists, so that the hand can follow it; null for a gesture that stays where it was shown.</param>
    /// <param name="tapDistance">The distance at which a tapping hand stays from the middle of its target, in canvas units.</param>
    private Service Show(GestureType type, Action place, Func<bool>? canFollow, float tapDistance = 0)
    {
        _shown?.Delete();
        _tapDistance = tapDistance;
        _isOverWorld = false;
        _outwards = Vector2.Zero;
        _nextCheck = 0;
        _wayPoints.Clear();
        var shown = NewService();
        _shown = shown;
        CurrentGesture = shown;
        if (type == GestureType.Tapping)
            _tappingHand = this;
        if (GetHandGesture(type) != null)
        {
            // One animation moves all gestures, even hidden ones, so this one could begin halfway.
            SceneObject.Get<Animator>()!.Rebind();
            _layout.Tapping.Transform.LocalRotation = Quaternion.Identity;
            PlaceInCanvas();
        }

        shown.Deleted += _ =>
        {
            GetHandGesture(GestureType.None);
            if (CurrentGesture == shown)
                CurrentGesture = null;
            if (_tappingHand == this && _shown == shown)
                _tappingHand = null;
        };
        if (canFollow == null)
            return shown;

        shown.Tick += () =>
        {
            // Another hand may have pointed in front of this one meanwhile.
            CurrentGesture ??= shown;
            if (SceneObject.Exists() && canFollow())
                PlaceInCanvas();
            else
                shown.Delete();
        };
        return shown;

        void PlaceInCanvas()
        {
            place();
            if (type == GestureType.Tapping)
                TurnIntoView();
        }
    }

    /// <summary>Makes taps on the hand click what lies under its fingertip, unless they can click something else. Children often tap the hand itself.</summary>
    private void LeadClicksToFingertip(Service gesture)
    {
        // The hand may move on to another choice during the press.
        Vector2? pressedFingertip = null;
        var start = Vector2.Zero;
        gesture.Tick += () =>
        {
            var pointer = VelmontInput.mousePosition;
            if (VelmontInput.GetMouseButtonDown(0))
            {
                var isOnHand = SceneObject.Exists() && UiDispatcher.Current?.FindClickable(pointer) == null && IsOnHand(pointer, includesWay: true);
                pressedFingertip = isOnHand ? Fingertip : null;
                start = pointer;
            }

            // A child who drags across the hand wants to swipe.
            if (Vector2.Distance(pointer, start) >= PlayerController.HoldPixels)
                pressedFingertip = null;
            if (pressedFingertip is not { } fingertip || VelmontInput.GetMouseButton(0))
                return;
            pressedFingertip = null;
            if (UiDispatcher.Current?.FindClickable(fingertip) is { } target)
                UiDispatcher.Current.Click(target);
        };
    }

    private void LeadTaps(Transient gesture, Func<Vector2, RaycastResult?> findTarget)
    {
        var controller = GameWorldRuntime.Player.Controller;
        Func<Vector2, RaycastResult?> targetOfTap = tap => findTarget(tap) is { } target && IsMeantBy(tap, target.HitInfo.Point) ? target : null;
        controller.TutorialTarget = targetOfTap;
        gesture.Deleted += _ =>
        {
            if (controller.TutorialTarget == targetOfTap)
                controller.TutorialTarget = null;
        };
    }

    private void StandOver(Vector3 worldPoint)
    {
        _isOverWorld = true;
        LocalPosition = new Vector3(GameCanvas.WorldToCanvas(worldPoint), 0);
    }

    private void PointAlong(Vector2 direction) =>
        LocalRotation = Rotations.FromEuler(0, 0, float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X)) - 90);
}
