using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Physicals.Characters;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>Where the bulldog lives and what it does there.</summary>
public sealed class BulldogNPCConfiguration : NPCConfiguration
{
    public override ActorNames ActorName => ActorNames.Bulldog;

    public override RuntimeObjectNpcHotspot Location => KitchenAreaData.Global.ChefHotspot;

    public override Actor CreateActor(Scope scope) => new Bulldog(scope);

    public override NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc) => new BulldogWanderingAround(areaScope, npc);
}
