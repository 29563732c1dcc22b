using System.Collections;
using System.Numerics;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.Drawing;

/// <summary>The ways in which everybody in the art class walks, turns and waits, and in which its camera moves.</summary>
internal static class Staging
{
    private const float SlimRadius = 0.1f;
    private const float QuickTurnSeconds = 0.3f;

    /// <summary>A walk that can't hold up the class: whoever has not arrived in time is put there.</summary>
    public static IEnumerator WalkTo(this Actor actor, Vector3 place, int patienceMs = 10_000)
    {
        var legs = actor.ActorController;
        actor.PlayAnimation(ActorAnimations.Default);
        legs.SetAsMobile();
        if (legs.WalkToWorldPoint(place, allowPartialPath: true, waitAFrame: true) is { } walk)
        {
            walk.NewScheduleOnce(patienceMs, walk.Delete);
            yield return walk;
        }

        actor.StandStill();
        legs.Position = place;
    }

    /// <summary>Stays where it is, and takes little room from those who pass.</summary>
    public static void StandStill(this Actor actor) => actor.ActorController.SetAsStatic(overrideRadius: true, customRadius: SlimRadius);

    public static Transient TurnTo(this Actor actor, Quaternion rotation, float seconds = QuickTurnSeconds) =>
        Glidex.RotateTo(actor.SceneObject, new Vector3(0, Yaw.Of(rotation), 0), seconds, Glidex.EaseType.linear);

    public static Transient Face(this Actor actor, Vector3 point) => actor.TurnTo(Rotations.FromEuler(actor.FindLookAtRotation(point)));

    /// <summary>Ends when the actor plays a state and has faded out of the one before.</summary>
    public static IEnumerator UntilOnly(this Actor actor, Animation state)
    {
        while (!actor.IsPlayingAnimation(state) || actor.ActorController.InTransitionAnimation())
            yield return null;
    }

    public static Transient MoveTo(this Cinecamera camera, RuntimeObjectCamera shot, float seconds) => camera.SetCamera(shot, LerpMode.Smooth, seconds);

    /// <summary>Plays an animation that ends in a shot, and stays there.</summary>
    public static IEnumerator Fly(this Cinecamera camera, AnimatorAsset controller, Animation flight, RuntimeObjectCamera end)
    {
        // Before the flight, since the camera falls back to its shot in the very frame in which that ends.
        camera.SetCamera(end, LerpMode.Snap);
        yield return camera.PlayAnimation(controller, flight);
        camera.StopAnimations(preserveLocation: true);
    }
}
