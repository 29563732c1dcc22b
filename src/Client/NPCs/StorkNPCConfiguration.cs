/*
 * Ties the stork's name to its hotspot in the formal garden area, and supplies the Stork actor and
 * a StorkWaiting behaviour for the given area and NPC.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the stork.</summary>
public sealed class StorkNPCConfiguration() : NPCConfiguration(ActorNames.Stork, Formal_GardenAreaData.Global.StorkHotspot)
{
    public override Actor CreateActor(Scope scope) => new Stork(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new StorkWaiting(areaScope, npc);
}
