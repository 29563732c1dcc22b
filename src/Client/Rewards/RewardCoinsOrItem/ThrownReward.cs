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

/// <summary>The base class of rewards that are thrown. They bounce in their own direction to a place where the player can walk.</summary>
public abstract class ThrownReward(Scope scope) : Interactable(scope)
{
    private const float GroundSearchMetres = 2;
    private const float ClearanceMetres = 1;

    public override int ColliderPriority => 1;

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
    /// <returns>The first free position, or the last one if none is free.</returns>
    protected Vector3 FindLanding(int attempts, Func<int, float> stride, IEnumerable<Physical> characters)
    {
        var position = Position;
        Physical[] others = [.. characters, .. Launchers];
        for (var attempt = 0; attempt < attempts; attempt++)
        {
            position += Direction * stride(attempt);
            if (Navigation.NearestPoint(position, GroundSearchMetres, RewardedPlayer.Player.ActorController.Agent.AreaMask, out var ground))
                position = ground;
            if (!others.Any(other => other.IsActive && Vector3.Distance(other.Position, position) <= ClearanceMetres))
                break;
        }

        return position;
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
}
