using System.Numerics;
using Client.Areas;
using Client.Dialogue;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the robot if it has a scripted dialogue, as it always does at present: it waits at its hotspot.</summary>
public sealed class RobotWaitingGames(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Robot;

    protected override Animation AttentionAnimation => Moves.Attention;

    public override void Start()
    {
        base.Start();
        FaceCamera(tween: false);
    }

    protected override void BeginDialogue(DialogueSequence dialogue)
    {
        base.BeginDialogue(dialogue);
        DialogueManager.Instance!.Dialogue!.OnDialogueFinished += _ =>
        {
            StopFacingPlayer();
            FaceCamera(tween: false);
        };
    }

    protected override void OnPlayerExitOuterRange() => FaceCamera(tween: true);

    /// <summary>Turns the robot towards the area's camera, which looks north. The hotspot faces the camera of the robot's game.</summary>
    private void FaceCamera(bool tween) => Actor.LookAt(Actor.Position - Vector3.UnitZ, tween);
}
