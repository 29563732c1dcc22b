namespace Client.EditorWorldData;

/// <summary>The hotspots among which an NPC can choose, one of which is the default.</summary>
public sealed class RuntimeObjectHotspotGroup : RuntimeObject
{
    public RuntimeObjectNpcHotspot[]? Hotspots { get; set; }
}
