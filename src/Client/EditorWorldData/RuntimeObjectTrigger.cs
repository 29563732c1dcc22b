using System.Numerics;
using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>A trigger volume. Its scale is its size.</summary>
public class RuntimeObjectTrigger : RuntimeObject
{
    /// <summary>The area that contains the trigger.</summary>
    public AreaNames Area { get; set; }

    /// <summary>Where the player stands to use the trigger, and arrives from another area.</summary>
    public Vector3 InteractionPoint { get; set; }
}
