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
    private const int MostStuckSeconds = 5;

    /// <summary>Starts a walk. An actor that is stuck for long gives up where it is, because the class waits for it.</summary>
    /// <returns>Null while the actor may not move.</returns>
    public static Journey? SetOutFor(this Actor actor, Vector3 place, bool allowPartialPath = true)
    {
        actor.PlayAnimation(ActorAnimations.Default);
        actor.ActorController.SetAsMobile();
        if (actor.ActorController.WalkToWorldPoint(place, allowPartialPath, waitAFrame: true) is not { } walk)
            return null;
        var stuckSeconds = 0;
        walk.JourneyStuck += stuck =>
        {
            // An agent that can't take its path at all reports this only once.
            if (stuck.CurrentState == Journey.JourneyState.NotStarted || ++stuckSeconds == MostStuckSeconds)
                stuck.Delete();
        };
        return walk;
    }

    /// <summary>Stays where it is, and takes little room from those who pass.</summary>
    public static void StandStill(this Actor actor, float radius = SlimRadius) =>
        actor.ActorController.SetAsStatic(overrideRadius: true, customRadius: radius);

    public static Transient TurnTo(this Actor actor, Quaternion rotation, float seconds = QuickTurnSeconds) =>
        Glidex.RotateTo(actor.SceneObject, new Vector3(0, Yaw.Of(rotation), 0), seconds, Glidex.EaseType.linear);

    public static Transient Face(this Actor actor, Vector3 point) => actor.TurnTo(Rotations.FromEuler(actor.FindLookAtRotation(point)));

    /// <summary>Ends when the actor plays a state and has faded out of the one before.</summary>
    public static IEnumerator UntilOnly(this Actor actor, Animation state)
    {
        while (!actor.IsPlayingAnimation(state) || actor.ActorController.InTransitionAnimation())
            yield return null;
    }

    /// <summary>Plays an animation that ends in a shot, and stays there.</summary>
    public static IEnumerator Fly(this Cinecamera camera, AnimatorAsset controller, Animation flight, RuntimeObjectCamera end)
    {
        // Before the flight, since the camera falls back to its shot in the very frame in which that ends.
        camera.SetCamera(end, LerpMode.Snap);
        yield return camera.PlayAnimation(controller, flight);
        camera.StopAnimations(preserveLocation: true);
    }
}
