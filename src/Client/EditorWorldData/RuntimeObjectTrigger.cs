using System.Numerics;
using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>A trigger volume. Its scale is its size.</summary>
public class RuntimeObjectTrigger : RuntimeObject
{
    /// <summary>The area that contains the trigger.</summary>
    public AreaNames Area { get; set; }

    /// <summary>The point at which the player stands to use the trigger, and at which they arrive from another area.</summary>
    public Vector3 InteractionPoint { get; set; }
}
