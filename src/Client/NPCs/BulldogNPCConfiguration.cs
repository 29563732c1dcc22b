/*
 * Ties the bulldog's name to the chef's hotspot in the kitchen area. NPCManager compares that
 * spot's area with its own before it makes an NPC from this configuration.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the bulldog.</summary>
public sealed class BulldogNPCConfiguration() : NPCConfiguration(ActorNames.Bulldog, KitchenAreaData.Global.ChefHotspot)
{
    public override Actor CreateActor(Scope scope) => new Bulldog(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new BulldogWanderingAround(areaScope, npc);
}
