using Client.Areas;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>Who an animal is, where it lives and what it does there.</summary>
public abstract class NPCConfiguration(ActorNames actorName, RuntimeObjectNpcHotspot location)
{
    public ActorNames ActorName { get; } = actorName;

    public RuntimeObjectNpcHotspot Location { get; } = location;

    public abstract Actor CreateActor(Scope scope);

    /// <summary>Null for an NPC that does nothing by itself.</summary>
    public virtual NPCBehaviour? CreateNPCBehavior(Area areaScope, NPC npc) => null;
}
