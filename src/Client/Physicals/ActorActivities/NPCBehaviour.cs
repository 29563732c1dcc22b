using System;
using Client.Areas;
using Client.Stories;

namespace Client.Physicals.ActorActivities;

/// <summary>A behaviour that is written for one animal.</summary>
public abstract class NPCBehaviour : ActorBehaviour
{
    protected NPCBehaviour(Area areaScope, NPC npc) : base(areaScope, npc.Actor)
    {
        if (npc.ActorName != ActorName)
            throw new ArgumentException($"Invalid NPC received. actual: {npc.ActorName}, expected: {ActorName}");
        Npc = npc;
    }

    public NPC Npc { get; }

    public abstract ActorNames ActorName { get; }
}
