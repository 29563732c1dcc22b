using Tech.Engine;

namespace Client.NPCs;

/// <summary>What belongs on an animal's spot wherever that is: the mole's hill, the stork's stool.</summary>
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
