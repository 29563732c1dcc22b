using Client.Areas;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>Who an animal is, where it lives and what it does there.</summary>
public abstract class NPCConfiguration
{
    public abstract ActorNames ActorName { get; }

    public abstract RuntimeObjectNpcHotspot Location { get; }

    public abstract Actor CreateActor(Scope scope);

    public abstract NPCBehaviour CreateNPCBehavior(Area areaScope, NPC npc);
}
