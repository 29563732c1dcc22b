using Tech.Engine;

namespace Client.NPCs;

/// <summary>An object that stands on an NPC's spot wherever that is, such as the mole's hill.</summary>
public sealed class SpotFurniture : Physical
{
    /// <summary>It loads with its scope, and appears by itself.</summary>
    public SpotFurniture(Scope scope, object prefabKey, GeTransform spot) : base(scope)
    {
        PrefabKey = prefabKey;
        Loaded += () => NPCManager.Appear(this, spot);
    }

    public override object PrefabKey { get; }
}
