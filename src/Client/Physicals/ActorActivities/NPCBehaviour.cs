using System;
using Client.Areas;
using Client.Stories;

namespace Client.Physicals.ActorActivities;

/// <summary>The base class of behaviours that are written for one particular NPC.</summary>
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
