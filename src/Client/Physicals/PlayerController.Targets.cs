using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.InteropServices;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Areas.Triggers;
using Client.InteractiveWorld;
using Client.Screens;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

// Finds out what the child means by a press.
public sealed partial class PlayerController
{
    /// <summary>
    /// The greatest distance in metres at which a present behind a crumb gets the tap, and not the crumb. If the tap narrowly misses the crumb, the same holds
    /// for the door to which the trail leads, and for a friend or another goal of the trail if the tap only touches its collider.
    /// </summary>
    private const float GoalDepthMetres = 1;

    /// <summary>The greatest distance in metres at which a doorway behind a student gets the tap, because classmates step out of doorways.</summary>
    private const float StudentDepthMetres = 3;

    /// <summary>
    /// The greatest distance in metres at which a game behind a student gets the tap, if the student does not answer taps. Such students walk past games.
    /// </summary>
    private const float PassedGameMetres = 4;

    /// <summary>
    /// The distance beside a crumb in front of a friend at which a tap still means the crumb, in metres. A friend is large, and a child can't end the dialogue
    /// that a missed star would start.
    /// </summary>
    private const float FriendMarginMetres = 0.07f;

    /// <summary>
    /// The distance between a tap and a walking friend up to which the tap means the friend, in metres. Until a child taps, the friend has walked on.
    /// </summary>
    private const float WalkingFriendMetres = 1;

    /// <summary>The least distance between a tapped toy's side and the player who walks up to it, in metres.</summary>
    private const float ToyGapMetres = 0.6f;

    /// <summary>The radius of a student's head with its hair.</summary>
    private const float HeadRadiusMetres = 0.37f;

    /// <summary>The height of a friend's middle.</summary>
    private const float FriendMiddleMetres = 0.6f;

    /// <summary>The greatest distance from the navigation mesh at which a tapped point counts as walkable, in metres.</summary>
    private const float PathMarginMetres = 0.2f;

    /// <summary>What never hides a crumb from a tap. Filled only during a search, which runs many times a second.</summary>
    private static readonly List<SceneObject> PassedByTaps = [];

    /// <summary>Finds what lies under a screen point. A crumb of the trail counts as the ground below it, not as what is seen behind it.</summary>
    /// <param name="isNewPress">Whether a press begins here, which also finds a friend who walks past.</param>
    private RaycastResult FindTarget(Vector2 screenPoint, bool isNewPress)
    {
        // A finger that stays down after a tap on a classmate leads the player on.
        var isSteeringOn = _press is { RepeatsClassmate: true } && !isNewPress && !IsYoungPress;
        if (!isSteeringOn && _press?.FindTarget(screenPoint, Position) is { } meant)
            return meant;
        // A press that began on a crumb means that crumb until it is too long for a tap.
        if (IsYoungPress && _press is { Crumb: { } pressed } && _press.IsAtCrumb(screenPoint))
            return RaycastResult.OnGround(pressed);
        if (TutorialTarget?.Invoke(screenPoint) is { } intended)
            return intended;
        var touched = PreferClassmate(PreferFruit(GetRaycastResultAtMousePos(screenPoint), screenPoint), screenPoint);
        var result = LookPastStudent(touched, screenPoint);
        if (FindCrumb(screenPoint, result) is { } crumb)
            return RaycastResult.OnGround(crumb.Position);
        // A toy in front of a friend or a prop takes the tap. Once tapped, it hops away from under the pointer.
        var isOtherProp = result.Physical is NewInteractiveObject { IsLockedDoor: false } && result.Physical != _currentInteractable;
        var isToyBefore = (result.Physical is Actor || isOtherProp)
            && ((_press is { Toy: not null } && _press.IsAtStart(screenPoint)) || SceneryToy.IsBefore(screenPoint, result.HitInfo.Distance));
        if (isToyBefore || (isOtherProp && IsToyOnProp(result.Physical, screenPoint)))
            return RaycastResult.OnGround(result.HitInfo.Point);
        // A tap on the sign of a bed must not make the player forget the tapped mushrooms before it.
        if (result.Physical is Interactable { InteractAtDistance: true, IsUsedInTurn: false } && HasTurnsLeft)
            return RaycastResult.OnGround(result.HitInfo.Point);
        if (result is not { HitSomething: true, Physical: null })
            return result;
        if (GroundTarget is { } lead)
            return RaycastResult.OnGround(lead(result.HitInfo.Point));
        return isNewPress ? result with { Physical = FindWalkingFriend(screenPoint) } : result;
    }

    /// <summary>
    /// Finds the place of a coin or crumb that the child means, although it has vanished or is hidden now, and something else to use is at the pressed point.
    /// Otherwise a game's question or a dialogue would open, or the player would leave the area and lose the other coins.
    /// </summary>
    private Vector3? FindVanishedPickup(Vector2 screenPoint)
    {
        if (_currentInteractable != null || TutorialTarget?.Invoke(screenPoint) != null)
            return null;
        var touched = LookPastStudent(GetRaycastResultAtMousePos(screenPoint), screenPoint);
        var used = touched.Physical ?? FindWalkingFriend(screenPoint);
        if (used is not Interactable thing || thing is ThrownReward || FindCrumb(screenPoint, touched) != null)
            return null;
        return PickupSightings.FindVanished(screenPoint);
    }

    private bool IsFriendOrCrumbAt(Vector2 screenPoint)
    {
        if (FindSeenCrumb(screenPoint) != null)
            return true;
        var touched = GetRaycastResultAtMousePos(screenPoint).Physical;
        return touched == null ? FindWalkingFriend(screenPoint) != null : touched is Actor friend && friend.CanInteract();
    }

    /// <summary>Finds the crumb that the child sees at a screen point.</summary>
    public static BreadCrumbs.Crumb? FindSeenCrumb(Vector2 screenPoint) =>
        FindCrumbInSight(GameCamera.VirtualCameraRender.RayThrough(screenPoint), out var metresBeside) is { } crumb && metresBeside < crumb.Physical!.Radius
            ? crumb : null;

    /// <summary>
    /// Finds the crumb that a tap means. A tap on a crumb that is seen there always means it, whatever stands behind it, unless that is a present. A tap
    /// close beside a crumb means the touched object if that is seen there, except for doors that the trail passes.
    /// </summary>
    private static BreadCrumbs.Crumb? FindCrumb(Vector2 screenPoint, RaycastResult touched)
    {
        if (BreadCrumbs.Instance is not { VisibleCrumbs.Count: > 0 } trail)
            return null;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        var crumb = FindCrumbInSight(ray, out var metresBeside);
        if (touched.Physical is not Interactable thing)
            return crumb ?? trail.FindCrumb(ray, touched.HitSomething ? touched.HitInfo.Distance : float.MaxValue);
        if (crumb is not { Physical: { } shown })
            return null;
        var isFarBefore = Vector3.Distance(ray.Origin, shown.Middle) < touched.HitInfo.Distance - GoalDepthMetres;
        if (metresBeside < shown.Radius + (thing is Actor ? FriendMarginMetres : 0))
            return isFarBefore || thing is not ThrownReward ? crumb : null;
        // Several crumbs in front of an object would otherwise take most taps on it.
        var isThingMeant = thing is not (DoorwayTrigger or NewInteractiveObject { IsLockedDoor: true }) && IsSeenAt(thing, ray);
        return !isThingMeant && (isFarBefore || IsPassed(thing, crumb, trail)) ? crumb : null;
    }

    /// <summary>Finds the crumb that is nearest to a ray, unless something hides the point at which the ray passes it.</summary>
    /// <param name="metresBeside">The distance between the ray and the crumb's middle.</param>
    private static BreadCrumbs.Crumb? FindCrumbInSight(Ray ray, out float metresBeside)
    {
        metresBeside = float.MaxValue;
        if (BreadCrumbs.Instance?.FindCrumb(ray, float.MaxValue) is not { Physical: { } shown } crumb)
            return null;
        var passed = FindNearestPoint(ray, shown.Middle);
        metresBeside = Vector3.Distance(passed, shown.Middle);
        var camera = GameCamera.VirtualCameraRender;
        // A tap on the edge of a crumb may be nearer to the middle of the crumb behind it, so crumbs do not hide each other.
        PassedByTaps.Add(shown.Transform.Parent!.SceneObject);
        AddStudentsTo(PassedByTaps);
        var isInSight = camera.HasClearViewOf(passed, CollectionsMarshal.AsSpan(PassedByTaps));
        PassedByTaps.Clear();
        if (!isInSight)
            return null;
        // The full search allocates, and mostly there is nothing to find.
        var isTouched = Physics.RayCast(ray, out _, Vector3.Distance(ray.Origin, passed), Layers.INTERACT.ToMask());
        return isTouched && IsBehindInteractable(passed, ray) ? null : crumb;
    }

    /// <summary>Whether an object to use, other than a student, hides a point on a ray from the camera.</summary>
    private static bool IsBehindInteractable(Vector3 point, Ray ray) =>
        Scope.RaycastAll(ray, Vector3.Distance(ray.Origin, point), Layers.INTERACT.ToMask())
            .Exists(hit => hit.Physical is { } thing and not Student && GameCamera.VirtualCameraRender.IsHiddenBy(thing.SceneObject, point));

    /// <summary>
    /// Adds the player and the classmates to a list. They may walk past a crumb at any moment. Taps on a crumb pass through them, and their hats must not give
    /// such a tap to what is behind the crumb.
    /// </summary>
    public static void AddStudentsTo(List<SceneObject> objects)
    {
        objects.Add(GameWorldRuntime.Player.SceneObject);
        if (AreaManager.Instance?.Current is not { } area)
            return;
        foreach (var classmate in area.StudentManager.AllStudents)
        {
            if (classmate is { IsInstatiated: true, IsActive: true })
                objects.Add(classmate.SceneObject);
        }
    }

    /// <summary>
    /// Whether the trail only leads past an object. The colliders of such objects are larger than what is seen of them, so a tap there means the crumb.
    /// </summary>
    private static bool IsPassed(Interactable thing, BreadCrumbs.Crumb crumb, BreadCrumbs trail) => thing switch
    {
        // The picture of a word looks like a thing of its own. A door behind it would carry off a child who only wants to touch the pictured animal.
        DoorwayTrigger => thing != trail.FindGoal() || crumb.Type == BreadCrumbPhysical.CrumbType.Icon,
        DynamicInteractable or NewInteractiveObject or ActivityLauncherPhysical => thing != trail.FindGoal(),
        _ => false,
    };

    /// <summary>Whether a ray meets a visible part of an object, and not only its collider.</summary>
    private static bool IsSeenAt(Interactable thing, Ray ray)
    {
        var bounds = thing.FindRestingBounds();
        var behind = ray.PointAt(Vector3.Distance(ray.Origin, bounds.Centre) + bounds.Size.Length() / 2);
        return GameCamera.VirtualCameraRender.IsHiddenBy(thing.SceneObject, behind);
    }

    /// <summary>Whether a toy on a touched prop is meant, such as the teddy on the bed. A padlock belongs to its door, which takes the tap.</summary>
    private static bool IsToyOnProp(Physical? touched, Vector2 screenPoint) =>
        touched is NewInteractiveObject { IsLockedDoor: false } prop
        && prop.SceneObject.GetBelow<SceneryToy>() is { Count: > 0 } toys && SceneryToy.Find(screenPoint) is { } toy && toys.Contains(toy);

    private static Vector3 FindNearestPoint(Ray ray, Vector3 place) => ray.PointAt(Vector3.Dot(place - ray.Origin, ray.Direction));

    /// <summary>
    /// Finds the fruit that is seen beside a touched game. The colliders of games are larger than their pictures, so a tap on the fruit would open the
    /// game's question.
    /// </summary>
    private static RaycastResult PreferFruit(RaycastResult touched, Vector2 screenPoint)
    {
        if (touched.Physical is not ActivityLauncherPhysical game)
            return touched;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        var behind = Scope.RaycastAll(ray, float.PositiveInfinity, Layers.INTERACT.ToMask()).Find(hit => hit.Physical != game);
        return behind.Physical is DynamicInteractable && IsSolidInSight(behind, ray) && !IsInPictureOf(game, ray) ? behind : touched;
    }

    /// <summary>
    /// Whether a ray passes through a flat picture or an animated figure of an object, or through a gap in it. A tap below a rainbow's arch means the rainbow.
    /// </summary>
    private static bool IsInPictureOf(Physical physical, Ray ray) => physical.SceneObject.GetBelow<Renderer>().Exists(renderer =>
    {
        var bounds = Interactable.RestingBounds(renderer);
        return renderer is SpriteRenderer or SkinnedMeshRenderer
            && Vector3.Distance(bounds.Centre, FindNearestPoint(ray, bounds.Centre)) < bounds.Size.Y / 2;
    });

    /// <summary>Whether the first solid thing that a ray meets is the touched object.</summary>
    private static bool IsSolidInSight(RaycastResult touched, Ray ray)
    {
        var camera = GameCamera.VirtualCameraRender;
        var inside = FindNearestPoint(ray, touched.HitInfo.Collider!.Bounds.Centre);
        return !camera.HasClearViewOf(inside) && camera.HasClearViewOf(inside, touched.Physical!.SceneObject);
    }

    /// <summary>
    /// Finds the classmate whose head hides a touched learning object. The colliders of students are narrower than their hair, so a fruit behind a
    /// classmate would answer the tap. Classmates through whom taps pass do not count.
    /// </summary>
    private static RaycastResult PreferClassmate(RaycastResult touched, Vector2 screenPoint)
    {
        if (touched.Physical is not DynamicInteractable)
            return touched;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        foreach (var classmate in AreaManager.Instance?.Current?.StudentManager.AllStudents ?? [])
        {
            if (classmate is not { IsInstatiated: true, IsActive: true, IgnoreRaycast: false })
                continue;
            var head = classmate.Position + GameCamera.FocusOffset;
            var touchedHair = FindNearestPoint(ray, head);
            var distance = Vector3.Distance(ray.Origin, touchedHair);
            if (Vector3.Distance(touchedHair, head) >= HeadRadiusMetres || distance >= touched.HitInfo.Distance)
                continue;
            var hit = new RayHit { Point = classmate.Position, Distance = distance };
            return new RaycastResult { HitSomething = true, Physical = classmate, HitInfo = hit };
        }

        return touched;
    }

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
        if (GameManager.PlayerIsInActivity() || (SceneryToy.Find(screenPoint) != null && !SceneryToy.IsMissed(screenPoint)))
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
    private SceneryToy? TapToy(RaycastResult pressed, Vector2 screenPoint)
    {
        // A child who taps the path beside the sail of a boat wants to go there.
        if (pressed is { HitSomething: true, Physical: null } && IsWalkable(pressed.HitInfo.Point) && SceneryToy.IsMissed(screenPoint))
            return null;
        var meansScenery = pressed.Physical == null || (pressed.Physical is Student student && !student.CanInteract());
        // Only a toy that covers the crumb there answers, and not one behind it.
        return meansScenery && !GameManager.PlayerIsInActivity() && FindSeenCrumb(screenPoint) == null ? SceneryToy.Tap(screenPoint) : null;
    }

    private bool IsWalkable(Vector3 point) => Navigation.NearestPoint(point, PathMarginMetres, Agent.AreaMask, out _);

    private static bool IsCrumbAt(Vector3 place) => BreadCrumbs.Instance?.VisibleCrumbs.Any(crumb => crumb.Position == place) == true;
}
