namespace Client.EditorWorldData;

/// <summary>The number of classmates in an area and the spots where they gather.</summary>
public sealed class RuntimeObjectCrowdGroup : RuntimeObject
{
    /// <summary>The number of classmates that walk from doorway to doorway. In an area with a single doorway, they stay at the spots too.</summary>
    public int TraversalNPC { get; set; }

    /// <summary>The number of other classmates. They stay at the spots, except for those who collect mushrooms or fish.</summary>
    public int NonTraversalNPC { get; set; }

    public RuntimeObjectCrowdSpot[]? Spots { get; set; }
}
