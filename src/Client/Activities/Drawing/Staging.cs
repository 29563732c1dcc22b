using System.Collections;
using System.Numerics;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.Drawing;

/// <summary>Movements of the characters and of the camera that several parts of the art class use.</summary>
internal static class Staging
{
    /// <summary>The radius of a standing character as a navmesh obstacle, in metres. It is small, so that others can pass.</summary>
    private const float ObstacleRadius = 0.1f;

    private const float QuickTurnSeconds = 0.3f;
    private const int MostStuckSeconds = 5;

    /// <summary>Starts a walk. An actor that is stuck for too long stops where it is, because the class waits for it.</summary>
    /// <returns>The walk; null if the actor cannot move now.</returns>
    public static Journey? SetOutFor(this Actor actor, Vector3 place, bool allowPartialPath = true)
    {
        actor.PlayAnimation(ActorAnimations.Default);
        actor.ActorController.SetAsMobile();
        if (actor.ActorController.WalkToWorldPoint(place, allowPartialPath, waitAFrame: true) is not { } walk)
            return null;
        var stuckSeconds = 0;
        walk.JourneyStuck += stuck =>
        {
            stuckSeconds++;
            if (stuckSeconds == MostStuckSeconds)
                stuck.Delete();
        };
        return walk;
    }

    /// <summary>Makes an actor stand still as a small obstacle.</summary>
    public static void StandStill(this Actor actor, float radius = ObstacleRadius) =>
        actor.ActorController.SetAsStatic(overrideRadius: true, customRadius: radius);

    public static Transient TurnTo(this Actor actor, Quaternion rotation, float seconds = QuickTurnSeconds)
    {
        var turn = Glidex.RotateTo(actor.SceneObject, new Vector3(0, Yaw.Of(rotation), 0), seconds, Glidex.EaseType.linear);
        // A cancelled turn would cancel the routine that waits for it, and so the whole class.
        turn.Canceled += static turn => turn.Delete();
        return turn;
    }

    public static Transient Face(this Actor actor, Vector3 point) => actor.TurnTo(Rotations.FromEuler(actor.FindLookAtRotation(point)));

    /// <summary>Plays an animation that ends in a shot, and stays there.</summary>
    public static IEnumerator Fly(this Cinecamera camera, AnimatorAsset controller, Animation flight, RuntimeObjectCamera end)
    {
        // The camera takes this shot by itself when the flight has ended.
        camera.SetCamera(end, LerpMode.Snap);
        yield return camera.PlayAnimation(controller, flight);
        camera.StopAnimations(preserveLocation: true);
    }
}
