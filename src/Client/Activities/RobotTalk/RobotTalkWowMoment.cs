using System.Collections;
using System.Numerics;
using Client.Animations.Activities.RobotTalk.Misc.Camera_RobotTalk;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using static Client.Activities.RobotTalk.RobotTalkActivity;
using Effects = Client.Assets.Activities.RobotTalk.Effects;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentRobotAnimController.StudentRobotAnimControllerAnimations;
using RobotMoves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Activities.RobotTalk;

/// <summary>The hearts burst one by one; then all dance with the robot, or, if a grown-up had to help, the child alone cheers with it.</summary>
public sealed class RobotTalkWowMoment(RobotTalkActivity game) : ActivityWowMoment(game)
{
    /// <param name="offset">To the left of the pivot, above it and before it.</param>
    public static Vector3 FindPos(Actor pivot, Vector3 offset) => pivot.Position + Vector3.Transform(offset with { X = -offset.X }, pivot.Rotation);

    protected override IEnumerator RunWowSequenceInternal()
    {
        for (var heart = game.HUD.HeartCount - 1; heart >= 0; heart--)
            yield return game.HUD.FlyBulbToCenter(game, heart);
        yield return RobotTalkHud.BurstSeconds;
        game.HUD.SetActive(false);
        yield return game.DidOverrideMicrophone ? WowSequence() : SuperWowSequence();
        yield return Child.ActorController.PopAnimationController();
    }

    private IEnumerator WowSequence()
    {
        yield return game.MakeBotsRunOff();
        yield return NewBarrier(Child.LookAt(game.Robot, tween: true), game.Robot.LookAt(Child, tween: true));
        yield return Child.ActorController.PushAnimatorController(PlayerAnimatorController);

        game.ActivityCamera!.SetCamera(MakeCameraData(new Vector3(2, 0.8f, 0.45f), new Vector3(4, 90, 0)), LerpMode.Smooth);
        Play(Child, Moves.RobotWow);
        Play(game.Robot, RobotMoves.Wow);
        Celebrate(FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk.Robot_Kid_Hi5, Effects.RobotWowEffect);
        yield return LengthOf(Child, Moves.RobotWow);
    }

    private IEnumerator SuperWowSequence()
    {
        var cameraMoves = Asset.LoadAsync<AnimatorAsset>(Client.Assets.Activities.RobotTalk.Misc.CameraRobotTalk, game);
        yield return cameraMoves;
        var pushing = Child.ActorController.PushAnimatorController(PlayerAnimatorController);
        game.ActivityCamera!.PlayAnimation(cameraMoves.Value, CameraRobotTalkAnimations.Superwow);
        yield return pushing;

        Play(game.Bots[0], Moves.RobotGameSuperwow1);
        Play(game.Bots[1], Moves.RobotGameSuperwow2);
        Play(Child, Moves.RobotGameSuperwow3);
        Play(game.Robot, RobotMoves.Superwow);
        Celebrate(FMOD.Banks.Robot.sfx.Character.Robot.Robot_SuperWow, Effects.RobotSuperWowEffect);
        yield return LengthOf(Child, Moves.RobotGameSuperwow3);
        yield return game.MakeBotsRunOff();
    }

    private void Celebrate(object sound, Effects effect)
    {
        FMODEvent.PlayOneShot(game, sound);
        Effect.Spawn(game, effect, game.Robot, deleteWhenFinished: true);
    }

    private RuntimeObjectCamera MakeCameraData(Vector3 offsetPos, Vector3 offsetRot) => new()
    {
        Position = FindPos(game.Robot, offsetPos),
        Rotation = game.Robot.Rotation * Rotations.FromEuler(offsetRot),
        Fov = 60,
        Mode = CameraMode.Fixed,
    };
}
