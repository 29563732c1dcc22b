/*
 * Ties the robot's name to a hotspot in the robot station area. Its behaviour is chosen at
 * creation: RobotWaitingGames if YesNoPrompt.HasActivity is true for the NPC, otherwise
 * RobotWanderingAround.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Screens.Common;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the robot.</summary>
public sealed class RobotNPCConfiguration() : NPCConfiguration(ActorNames.Robot, RobotStationAreaData.Global.RobotPositionGroup_RobotHotspot1)
{
    public override Actor CreateActor(Scope scope) => new Robot(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) =>
        YesNoPrompt.HasActivity(npc) ? new RobotWaitingGames(areaScope, npc) : new RobotWanderingAround(areaScope, npc);
}
