using Client.Physicals;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>What belongs on an animal's spot wherever that is: the mole's hill, the stork's stool.</summary>
public sealed class SpotFurniture : Physical
{
    /// <summary>It loads with the animal's area, and appears by itself.</summary>
    public SpotFurniture(NPC npc, object prefabKey) : base(npc.Actor.Scope)
    {
        PrefabKey = prefabKey;
        Loaded += () => NPCManager.Appear(this, npc.Actor.DefaultTransform);
    }

    public override object PrefabKey { get; }
}
