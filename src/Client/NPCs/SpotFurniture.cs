using Tech.Engine;

namespace Client.NPCs;

/// <summary>An object that belongs to an NPC's spot, such as the mole's hill.</summary>
public sealed class SpotFurniture : Physical
{
    /// <summary>Creates the object, which loads with its scope and then appears automatically.</summary>
    public SpotFurniture(Scope scope, object prefabKey, GeTransform spot) : base(scope)
    {
        PrefabKey = prefabKey;
        Loaded += () => NPCManager.InstantiateIfAlive(this, spot);
    }

    public override object PrefabKey { get; }
}
