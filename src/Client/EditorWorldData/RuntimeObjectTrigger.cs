using System.Numerics;
using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>A volume that notices who comes. Its scale is its size.</summary>
public class RuntimeObjectTrigger : RuntimeObject
{
    /// <summary>Who enters the world here enters this area.</summary>
    public AreaNames Area { get; set; }

    /// <summary>Where the child stands to use it, and where it arrives.</summary>
    public Vector3 InteractionPoint { get; set; }
}
