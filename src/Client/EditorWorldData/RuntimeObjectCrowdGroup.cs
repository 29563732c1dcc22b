namespace Client.EditorWorldData;

/// <summary>The classmates of an area, and where they gather.</summary>
public sealed class RuntimeObjectCrowdGroup : RuntimeObject
{
    /// <summary>How many walk from door to door.</summary>
    public int TraversalNPC { get; set; }

    /// <summary>How many stay at the spots.</summary>
    public int NonTraversalNPC { get; set; }

    public RuntimeObjectCrowdSpot[]? Spots { get; set; }
}
