using System;

namespace Client.EditorWorldData;

/// <summary>Says how many classmates an area has and where they gather.</summary>
public sealed class EditorObjectCrowdGroup : EditorObject
{
    /// <summary>How many walk from doorway to doorway.</summary>
    public int TraversalNPC { get; set; }

    /// <summary>How many stay at the spots.</summary>
    public int NonTraversalNPC { get; set; }

    public EditorObjectCrowdSpot[]? Spots { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectCrowdGroup);
}
