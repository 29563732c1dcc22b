using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>The positions of an NPC, the player and the camera during a dialogue.</summary>
public sealed class RuntimeObjectNpcHotspot : RuntimeObject
{
    /// <summary>The dialogue camera.</summary>
    public RuntimeObjectCamera? Camera { get; set; }

    /// <summary>The place where the player stands to talk.</summary>
    public RuntimeObject? PlayerPosition { get; set; }

    public RuntimeObject? NpcPosition { get; set; }

    public AreaNames Area { get; set; }

    /// <summary>Whether this is the default hotspot of its group.</summary>
    public bool IsDefaultHotspot { get; set; }
}
