using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using Client.Areas.Triggers;
using Client.InteractiveWorld;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

// Finds out what the child means by a press.
public sealed partial class PlayerController
{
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

    /// <summary>The radius of a student's head with its hair.</summary>
    private const float HeadRadiusMetres = 0.37f;

    /// <summary>The height of a friend's middle.</summary>
    private const float FriendMiddleMetres = 0.6f;

    /// <summary>Finds what lies under a screen point. A crumb of the trail counts as the ground below it, not as what is seen behind it.</summary>
    /// <param name="isNewPress">Whether a press begins here, which also finds a friend who walks past.</param>
    private RaycastResult FindTarget(Vector2 screenPoint, bool isNewPress)
    {
        if (_press?.FindTarget(screenPoint, Position) is { } meant)
            return meant;
        if (TutorialTarget?.Invoke(screenPoint) is { } intended)
            return intended;
        var touched = PreferClassmate(PreferFruit(GetRaycastResultAtMousePos(screenPoint), screenPoint), screenPoint);
        var result = LookPastStudent(touched, screenPoint);
        if (FindCrumb(screenPoint, result) is { } crumb)
            return RaycastResult.OnGround(crumb.Position);
        // A toy in front of a friend takes the tap. Once tapped, it hops away from under the pointer.
        if (result.Physical is Actor && (_press is { Toy: not null } || SceneryToy.IsBefore(screenPoint, result.HitInfo.Distance)))
            return RaycastResult.OnGround(result.HitInfo.Point);
        if (result is not { HitSomething: true, Physical: null })
            return result;
        if (GroundTarget is { } lead)
            return RaycastResult.OnGround(lead(result.HitInfo.Point));
        return isNewPress ? result with { Physical = FindWalkingFriend(screenPoint) } : result;
    }

    /// <summary>
    /// Finds the place of a coin that the child means, although it has vanished and a game or a door is at the pressed point. Otherwise the game's question
    /// would open, or the player would leave the area and lose the other coins.
    /// </summary>
    private Vector3? FindVanishedCoin(Vector2 screenPoint)
    {
        if (_currentInteractable != null || TutorialTarget?.Invoke(screenPoint) != null)
            return null;
        var touched = LookPastStudent(GetRaycastResultAtMousePos(screenPoint), screenPoint).Physical;
        return touched is ActivityLauncherPhysical or DoorwayTrigger ? CoinSightings.FindVanished(screenPoint) : null;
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
        if (isPassed && inSight is { Physical: { } sign })
            return touched.Physical is ActivityLauncherPhysical or DynamicInteractable && IsSeenBeside(sign, touched, ray) ? null : inSight;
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

    /// <summary>
    /// Whether a ray that passes near a crumb misses its picture and meets a solid part of the touched object. Several crumbs in front of a game would
    /// otherwise take most taps on it.
    /// </summary>
    private static bool IsSeenBeside(BreadCrumbPhysical crumb, RaycastResult touched, Ray ray)
    {
        if (Vector3.Distance(FindNearestPoint(ray, crumb.Position), crumb.Position) < crumb.Radius)
            return false;
        var middle = touched.HitInfo.Collider!.Bounds.Centre;
        return !GameCamera.VirtualCameraRender.HasClearViewOf(FindNearestPoint(ray, middle), crumb.SceneObject);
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
    /// Finds the fruit that is seen beside a touched game. The colliders of games are larger than their pictures, so a tap on the fruit would open the
    /// game's question.
    /// </summary>
    private static RaycastResult PreferFruit(RaycastResult touched, Vector2 screenPoint)
    {
        if (touched.Physical is not ActivityLauncherPhysical game)
            return touched;
        var ray = GameCamera.VirtualCameraRender.RayThrough(screenPoint);
        var behind = Scope.RaycastAll(ray, float.PositiveInfinity, Layers.INTERACT.ToMask()).Find(hit => hit.Physical != game);
        return behind.Physical is DynamicInteractable && IsSolidInSight(behind, ray) && !ShowsPicture(game, ray) ? behind : touched;
    }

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

    /// <summary>Finds the place at the side of a tapped toy to which the player walks, so that neither hides the other. Null for a tap on a crumb.</summary>
    private Vector3? FindPlaceBeside(SceneryToy? toy, Vector3 tappedGround)
    {
        var isCrumb = BreadCrumbs.Instance?.VisibleCrumbs.Any(crumb => crumb.Position == tappedGround) == true;
        return isCrumb ? null : toy?.FindPlaceBeside(Position, ToyGapMetres);
    }
}
