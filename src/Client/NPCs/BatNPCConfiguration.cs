/*
 * Ties the bat's name to the BatFirework spot of the observatory area, and supplies a new Bat and
 * a BatWaiting behaviour on each call to its two creation methods.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of the bat.</summary>
public sealed class BatNPCConfiguration() : NPCConfiguration(ActorNames.Bat, ObservatoryAreaData.Global.BatFirework)
{
    public override Actor CreateActor(Scope scope) => new Bat(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new BatWaiting(areaScope, npc);
}
