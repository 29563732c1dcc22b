/*
 * Ties the mole's name to its hotspot in the world area, and supplies the Mole actor and the
 * MolePopupAround behaviour, which is bound to the given area and NPC.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the mole.</summary>
public sealed class MoleNPCConfiguration() : NPCConfiguration(ActorNames.Mole, WorldAreaData.Global.MoleHotspot)
{
    public override Actor CreateActor(Scope scope) => new Mole(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new MolePopupAround(areaScope, npc);
}
