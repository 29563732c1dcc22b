using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the robot if it has a scripted dialogue, as it always does at present: it waits at its hotspot.</summary>
public sealed class RobotWaitingGames(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Robot;

    protected override Animation AttentionAnimation => Moves.Attention;
}
