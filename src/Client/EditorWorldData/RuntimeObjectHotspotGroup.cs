namespace Client.EditorWorldData;

/// <summary>The hotspots among which an NPC can choose, one of which is the default. Not used at present.</summary>
public sealed class RuntimeObjectHotspotGroup : RuntimeObject
{
    public RuntimeObjectNpcHotspot[]? Hotspots { get; set; }
}
