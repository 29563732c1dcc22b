using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Client.Areas;

namespace Client.Physicals.ActorActivities;

/// <summary>Holds the behaviours of an area's NPCs, and starts and stops them together.</summary>
public sealed class NPCBehaviourOrganizer(Area areaScope) : ActorBehaviourOrganizer<NPC>(areaScope, "NPCBehaviourOrganizer")
{
    private readonly List<NPCBehaviour> _behaviours = [];
    private bool _areStarted;

    public override void Populate(IEnumerable<NPC> actors)
    {
        foreach (var npc in actors)
        {
            if (npc.Config.CreateNPCBehavior(AreaScope, npc) is { } behaviour)
                _behaviours.Add(behaviour);
        }
    }

    public override void Start()
    {
        // An activity that began in another area can end here, which must not start the behaviours twice.
        Stop();
        _areStarted = true;
        _behaviours.ForEach(static behaviour => behaviour.Start());
    }

    public override void Stop()
    {
        if (_areStarted)
            _behaviours.ForEach(static behaviour => behaviour.Stop());
        _areStarted = false;
    }

    public bool TryGet(NPC npc, [NotNullWhen(true)] out NPCBehaviour? behaviour)
    {
        behaviour = _behaviours.Find(known => known.Npc == npc);
        return behaviour != null;
    }
}
