using System.Collections;
using System.Numerics;
using Client.Animations.Activities.RobotTalk.Misc.Camera_RobotTalk;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using static Client.Activities.RobotTalk.RobotTalkActivity;
using Effects = Client.Assets.Activities.RobotTalk.Effects;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentRobotAnimController.StudentRobotAnimControllerAnimations;
using RobotMoves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Activities.RobotTalk;

/// <summary>The celebration after robot talk. All children dance with the robot, or only the child if a grown-up had to overrule the recogniser.</summary>
public sealed class RobotTalkWowMoment(ActivityMainLoop activity) : ActivityWowMoment(activity)
{
    private const float FieldOfView = 60;
    private const float HeartBurstSeconds = 0.5f;

    /// <summary>The robot's direction while the children line up in front of it, in degrees.</summary>
    /// <remarks>Seen from the front of the stage, all four then stand beside each other.</remarks>
    private const float LineUpYaw = 110;

    /// <summary>The robot's direction while it dances, in degrees: half towards the children and half towards the camera.</summary>
    private const float DanceYaw = 60;

    private static readonly Vector3 WowCameraOffset = new(2, 1, 0.5f);
    private static readonly Vector3 WowCameraTurn = new(0, 90, 0);
    private static readonly Vector3 ChildOffset = new(0, 0, 1);
    private static readonly Vector3 ClassmateOffset = new(0.5f, 0, 0);
    private static readonly Vector2 ClippingPlanes = new(0.2f, 1000);

    /// <summary>The point at an offset from an actor.</summary>
    /// <param name="offset">The distances to the left of the actor, above it and in front of it.</param>
    public static Vector3 FindPos(Actor pivot, Vector3 offset) => pivot.Position + Vector3.Transform(offset with { X = -offset.X }, pivot.Rotation);

    /// <summary>A camera that is placed relative to the robot.</summary>
    public RuntimeObjectCamera MakeCameraData(Vector3 offsetPos, Vector3 offsetRot)
    {
        var robot = ((RobotTalkActivity)Activity).Robot;
        return new RuntimeObjectCamera
        {
            Position = FindPos(robot, offsetPos),
            Rotation = robot.Rotation * Rotations.FromEuler(offsetRot),
            Fov = FieldOfView,
            Mode = CameraMode.Fixed,
            ClippingPlanes = ClippingPlanes,
        };
    }

    /// <summary>The smaller celebration, in which only the child cheers with the robot.</summary>
    public IEnumerator WowSequence(RobotTalkActivity robotActivity)
    {
        var robot = robotActivity.Robot;
        yield return robotActivity.MakeBotsRunOff();
        yield return PushAnimatorController(Child, robotActivity.PlayerAnimatorController);

        // A plain turn, because the game's controller has no animation for turning on the spot.
        Child.RotateTo(Child.FindLookAtRotation(robot.Position), tween: true);
        yield return robot.LookAt(Child, tween: true);

        robotActivity.ActivityCamera!.MoveTo(MakeCameraData(WowCameraOffset, WowCameraTurn));
        Play(Child, Moves.RobotWow);
        Play(robot, RobotMoves.Wow);
        FMODEvent.PlayOneShot(robotActivity, FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk.Robot_Kid_Hi5);
        SpawnEffect(robotActivity, Effects.RobotWowEffect);
        yield return LengthOf(Child, Moves.RobotWow);
        yield return PopAnimatorControllers();
    }

    /// <summary>The larger celebration, in which the classmates dance too.</summary>
    public IEnumerator SuperWowSequence(RobotTalkActivity robotActivity)
    {
        var robot = robotActivity.Robot;
        var first = robotActivity.Bots[0];
        var second = robotActivity.Bots[1];
        var cameraController = Asset.LoadAsync<AnimatorAsset>(Client.Assets.Activities.RobotTalk.Misc.CameraRobotTalk, robotActivity);
        yield return cameraController;
        yield return TurnTo(robot, LineUpYaw);
        yield return Child.ActorController.WalkToWorldPoint(FindPos(robot, ChildOffset));
        yield return Child.LookAt(robot, tween: true);

        var standingStill = MakeChildStatic();
        robotActivity.ActivityCamera!.PlayAnimation(cameraController.Value, CameraRobotTalkAnimations.Superwow);
        yield return NewBarrier(
            first.ActorController.WalkToWorldPoint(FindPos(Child, -ClassmateOffset)),
            second.ActorController.WalkToWorldPoint(FindPos(Child, ClassmateOffset)),
            PushAnimatorController(Child, robotActivity.PlayerAnimatorController));
        yield return NewBarrier(
            Turn(first, Child.Rotation, Actor.TurnDuration), Turn(second, Child.Rotation, Actor.TurnDuration), TurnTo(robot, DanceYaw));

        Play(first, Moves.RobotGameSuperwow1);
        Play(second, Moves.RobotGameSuperwow2);
        Play(Child, Moves.RobotGameSuperwow3);
        Play(robot, RobotMoves.Superwow);
        // The robot's animation plays the sound.
        SpawnEffect(robotActivity, Effects.RobotSuperWowEffect);
        yield return LengthOf(Child, Moves.RobotGameSuperwow3);

        var runOff = NewCoroutine(robotActivity.MakeBotsRunOff);
        standingStill.Delete();
        yield return NewBarrier(runOff, PopAnimatorControllers());
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        var robotActivity = (RobotTalkActivity)Activity;
        for (var heart = robotActivity.HUD.HeartCount - 1; heart >= 0; heart--)
            yield return robotActivity.HUD.FlyBulbToCenter(robotActivity, heart);

        // The last heart is still bursting.
        robotActivity.HUD.NewScheduleOncef(HeartBurstSeconds, () => robotActivity.HUD.SetActive(false));
        yield return robotActivity.DidOverrideMicrophone ? WowSequence(robotActivity) : SuperWowSequence(robotActivity);
    }

    private static Transient TurnTo(Actor actor, float yaw) => Turn(actor, Rotations.FromEuler(0, yaw, 0), Actor.TurnDuration);

    private static void SpawnEffect(RobotTalkActivity robotActivity, Effects effect) =>
        Effect.Spawn(robotActivity, effect, robotActivity.Robot, deleteWhenFinished: true);

    /// <returns>A transient whose deletion makes the child mobile again. A quit deletes it too.</returns>
    private Transient MakeChildStatic()
    {
        var controller = Child.ActorController;
        controller.SetAsStatic(createNavMeshObstacle: false);
        var standingStill = NewTransient();
        standingStill.Deleted += _ => controller.SetAsMobile();
        return standingStill;
    }
}
