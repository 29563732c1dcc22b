/*
 * Ties the otter's name to the teacher's hotspot in the fishing hole area, and supplies the Otter
 * actor and an OtterWanderingAround behaviour for the given area and NPC.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the otter.</summary>
public sealed class OtterNPCConfiguration() : NPCConfiguration(ActorNames.Otter, FishingHoleAreaData.Global.TeacherHotspot)
{
    public override Actor CreateActor(Scope scope) => new Otter(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new OtterWanderingAround(areaScope, npc);
}
