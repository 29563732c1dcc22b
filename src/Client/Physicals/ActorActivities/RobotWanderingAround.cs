using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Stories;
using Moves = Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the robot if it has no scripted dialogue: it walks through its station. Not used at present.</summary>
public sealed class RobotWanderingAround(Area areaScope, NPC npc) : NPCWanderingAround(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Robot;

    protected override Animation AttentionAnimation => Moves.Attention;

    protected override RuntimeObjectGroup Path => RobotStationAreaData.Global.RobotPositionGroup;
}
