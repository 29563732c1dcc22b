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

/// <summary>A reward that bounces away along its own direction, to a free place where the child can walk.</summary>
public abstract class ThrownReward(Scope scope) : Interactable(scope)
{
    private const float GroundSearchRange = 2;
    private const float ElbowRoom = 1;

    public override int ColliderPriority => 1;

    protected static IEnumerable<Physical> Animals => AreaManager.Instance!.Current!.NPCManager.NPCs.Values.Select(static npc => npc.Actor);

    protected static IEnumerable<Physical> Classmates => AreaManager.Instance!.Current!.StudentManager.AllStudents;

    /// <summary>The keys of the effects that it shows.</summary>
    protected abstract object[] Effects { get; }

    protected override IEnumerator LoadInternal()
    {
        foreach (var effect in Effects)
            yield return LoadAsync<ObjectTemplate>(effect);
    }

    /// <param name="stride">How much further each attempt goes.</param>
    /// <returns>The first place at which none of the bystanders stands, or else the last.</returns>
    protected Vector3 FindLanding(int attempts, Func<int, float> stride, IEnumerable<Physical> bystanders)
    {
        var place = Position;
        for (var attempt = 0; attempt < attempts; attempt++)
        {
            place += Direction * stride(attempt);
            if (Navigation.NearestPoint(place, GroundSearchRange, Avatar.Player.ActorController.Agent.AreaMask, out var ground))
                place = ground;
            if (!bystanders.Any(other => other.IsActive && Vector3.Distance(other.Position, place) < ElbowRoom))
                break;
        }

        return place;
    }

    /// <param name="haste">How many times longer the animation is than the flight.</param>
    protected Transient Bounce(Animator animator, Animation animation, float haste, Vector3 landing)
    {
        var start = Position;
        AnimationUtility.Play(animator, animation);
        var seconds = AnimationUtility.GetAnimationLengthSeconds(animator, animation.Name) / haste;
        return AnimateFor(seconds, share => Position = Vector3.Lerp(start, landing, share));
    }

    protected Effect Spawn(object effect, Vector3 place) => Effect.Spawn(Scope, effect, place, deleteWhenFinished: true);

    protected Effect Attach(object effect, Transform carrier)
    {
        var shown = SetDependant(Spawn(effect, carrier.Position));
        shown.SetParentAndReset(carrier);
        return shown;
    }
}
