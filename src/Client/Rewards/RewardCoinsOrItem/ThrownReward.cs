using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences.RewardCoinsOrItem.Physicals;

/// <summary>
/// The base class of rewards that are thrown: they bounce in their own direction to a place that the player can reach, if possible a free one.
/// </summary>
public abstract class ThrownReward(Scope scope) : Interactable(scope)
{
    private const float GroundSearchMetres = 2;
    private const float ClearanceMetres = 1;
    private const float MiddleHeightMetres = 0.36f;

    /// <summary>The distance from the middle to the parts at the sides that must be visible too. Otherwise a plant could hide all but a speck.</summary>
    private const float HalfWidthMetres = 0.15f;

    /// <summary>The distance that the middle keeps from the edges of the canvas, in canvas units. The buttons along the edges are not much wider.</summary>
    private const float CanvasMargin = 80;

    /// <summary>The longest way that the player should have to walk to a reward. One that lands behind a fence is much farther away than it seems.</summary>
    private const float LongestWayMetres = 8;

    private const float SearchStepMetres = 0.5f;
    private const int SearchSteps = 8;

    public override int ColliderPriority => 1;

    public Vector3 Middle => Position + Vector3.UnitY * MiddleHeightMetres;

    protected static IEnumerable<Physical> Npcs => AreaManager.Instance!.Current!.NPCManager.NPCs.Values.Select(static npc => npc.Actor);

    protected static IEnumerable<Physical> Classmates => AreaManager.Instance!.Current!.StudentManager.AllStudents;

    /// <summary>The asset keys of the particle effects to load.</summary>
    protected abstract object[] Effects { get; }

    /// <summary>The launchers of the area, in which a reward could disappear, as in the monster's pot.</summary>
    private static IEnumerable<Physical> Launchers =>
        AreaManager.Instance!.Current!.ActivityLauncherManager.Launchers.Where(static launcher => launcher.IsInstatiated);

    protected override IEnumerator LoadInternal()
    {
        foreach (var effect in Effects)
            yield return LoadAsync<ObjectTemplate>(effect);
    }

    /// <summary>Searches for a landing position in the direction of the throw that keeps clear of launchers and of some characters.</summary>
    /// <param name="attempts">The maximum number of positions to try.</param>
    /// <param name="stride">Returns the distance from one position to the next, by the index of the attempt.</param>
    /// <param name="characters">The characters to avoid.</param>
    /// <returns>
    /// The first free position, or the last one if none is free. If the player cannot see it or has to walk a long way round, a better one near it, if any.
    /// </returns>
    protected Vector3 FindLanding(int attempts, Func<int, float> stride, IEnumerable<Physical> characters)
    {
        var position = Position;
        Physical[] others = [.. characters, .. Launchers];
        for (var attempt = 0; attempt < attempts; attempt++)
        {
            position += Direction * stride(attempt);
            if (FindGround(position, GroundSearchMetres) is { } ground)
                position = ground;
            if (IsFree(position, others))
                break;
        }

        return IsInView(position) && IsNear(position) ? position : FindBetterPlace(position, others) ?? position;
    }

    /// <summary>Moves the reward to its landing position while it plays an animation.</summary>
    /// <param name="animator">The reward's animator.</param>
    /// <param name="animation">The bouncing animation.</param>
    /// <param name="speedFactor">The length of the animation divided by that of the movement.</param>
    /// <param name="landing">The landing position.</param>
    protected Transient Bounce(Animator animator, Animation animation, float speedFactor, Vector3 landing)
    {
        var start = Position;
        AnimationUtility.Play(animator, animation);
        var seconds = AnimationUtility.GetAnimationLengthSeconds(animator, animation.Name) / speedFactor;
        return AnimateFor(seconds, progress => Position = Vector3.Lerp(start, landing, progress));
    }

    protected Effect Spawn(object effect, Vector3 position) => Effect.Spawn(Scope, effect, position, deleteWhenFinished: true);

    /// <summary>Spawns an effect that moves with its parent, and is deleted with the reward.</summary>
    protected Effect Attach(object effect, Transform parent)
    {
        var spawned = SetDependant(Spawn(effect, parent.Position));
        spawned.SetParentAndReset(parent);
        return spawned;
    }

    private static Vector3? FindGround(Vector3 position, float range) =>
        Navigation.NearestPoint(position, range, RewardedPlayer.Player.ActorController.Agent.AreaMask, out var ground) ? ground : null;

    private static bool IsFree(Vector3 position, Physical[] others) =>
        !others.Any(other => other.IsActive && Vector3.Distance(other.Position, position) < ClearanceMetres);

    /// <summary>Whether the child will see the reward at a position. Behind a pot, a plant, a classmate or the player, it could not be tapped either.</summary>
    private bool IsInView(Vector3 position)
    {
        var middle = position + Vector3.UnitY * MiddleHeightMetres;
        var side = GameCamera.GetMainCamera().Transform.Right * HalfWidthMetres;
        return IsOnCanvas(middle) && IsUncovered(middle) && IsUncovered(middle - side) && IsUncovered(middle + side)
            && !GameCamera.IsBehindPlayer(middle) && !GameCamera.FindCharactersBefore(middle).Any();
    }

    /// <summary>Whether a point lies within the picture. Cameras that stand still do not show all of their area.</summary>
    private static bool IsOnCanvas(Vector3 point)
    {
        var place = Vector2.Abs(GameCanvas.WorldToCanvas(point));
        return place.X < GameCanvas.CanvasWidth / 2 - CanvasMargin && place.Y < GameCanvas.CanvasHeight / 2 - CanvasMargin;
    }

    private bool IsUncovered(Vector3 point) => GameCamera.GetMainCamera().HasClearViewOf(point, SceneObject, RewardedPlayer.Player.SceneObject);

    private static bool IsNear(Vector3 position)
    {
        var way = new NavPath();
        var player = RewardedPlayer.Player;
        return Navigation.FindPath(player.Position, position, player.ActorController.Agent.AreaMask, way)
            && way.Status == NavPathStatus.Complete && NavigationHelper.GetTotalDist(way) <= LongestWayMetres;
    }

    private Vector3? FindBetterPlace(Vector3 position, Physical[] others)
    {
        var right = GameCamera.GetMainCamera().Transform.Right;
        var away = Vector3.Cross(right, Vector3.UnitY);
        for (var step = 1; step <= SearchSteps; step++)
        {
            foreach (var way in new[] { right, -right, -away, away })
            {
                var ground = FindGround(position + way * SearchStepMetres * step, SearchStepMetres);
                if (ground is { } place && IsFree(place, others) && IsInView(place) && IsNear(place))
                    return place;
            }
        }

        return null;
    }
}
