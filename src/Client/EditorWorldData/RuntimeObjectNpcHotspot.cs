using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>Where an animal stands and is talked to.</summary>
public sealed class RuntimeObjectNpcHotspot : RuntimeObject
{
    /// <summary>The dialogue camera.</summary>
    public RuntimeObjectCamera? Camera { get; set; }

    /// <summary>Where the child stands to talk.</summary>
    public RuntimeObject? PlayerPosition { get; set; }

    public RuntimeObject? NpcPosition { get; set; }

    public AreaNames Area { get; set; }

    /// <summary>Whether it is the default of its group.</summary>
    public bool IsDefaultHotspot { get; set; }
}
