/*
 * Ties the squirrel's name to its hotspot in the world area, and supplies the Squirrel actor and a
 * SquirrelWaitingGames behaviour, whatever YesNoPrompt.HasActivity would say, unlike the robot's
 * configuration.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the squirrel.</summary>
public sealed class SquirrelNPCConfiguration() : NPCConfiguration(ActorNames.Squirrel, WorldAreaData.Global.SquirrelHotspot)
{
    public override Actor CreateActor(Scope scope) => new Squirrel(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new SquirrelWaitingGames(areaScope, npc);
}
