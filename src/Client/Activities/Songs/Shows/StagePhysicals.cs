using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Songs.Shows;

/// <summary>Shared helpers for placing and animating the children and the scenery of the song shows.</summary>
internal static class StagePhysicals
{
    /// <summary>Places a child that only animations move. It becomes an obstacle in the navmesh.</summary>
    public static void InstantiateOnStage(this Student kid)
    {
        kid.Instantiate();
        kid.ActorController.SetAsStatic();
    }

    public static void FadeTo(this Actor kid, Animation state) => kid.PlayAnimation(state, crossfadeDuration: Actor.UsualCrossfadeSeconds);

    public static void PlayOnFirstAnimator(this Physical physical, Animation state)
    {
        if (physical.FirstAnimator() is { } animator)
            AnimationUtility.Play(animator, state);
    }

    /// <summary>Puts a physical at the origin of a new parent, with a local rotation and scale.</summary>
    public static void Attach(this Physical physical, Transform parent, Vector3 eulerAngles, Vector3 scale)
    {
        physical.SetParentAndReset(parent);
        physical.LocalRotation = Rotations.FromEuler(eulerAngles);
        physical.LocalScale = scale;
    }
}
