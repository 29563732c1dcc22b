using Client.Areas;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The configuration of an NPC: its name, its spot in the world, its actor and its behaviour.</summary>
public abstract class NPCConfiguration(ActorNames actorName, RuntimeObjectNpcHotspot location)
{
    public ActorNames ActorName { get; } = actorName;

    public RuntimeObjectNpcHotspot Location { get; } = location;

    public abstract Actor CreateActor(Scope scope);

    /// <summary>Creates the NPC's behaviour, or returns null for an NPC that does nothing by itself.</summary>
    public virtual NPCBehaviour? CreateNPCBehavior(Area areaScope, NPC npc) => null;
}
