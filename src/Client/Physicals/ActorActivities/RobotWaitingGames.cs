using Client.Areas;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The robot waits on its spot while it has something to say.</summary>
public sealed class RobotWaitingGames(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Robot;

    protected override Animation AttentionAnimation => Moves.Attention;
}
