namespace Client.EditorWorldData;

/// <summary>Several places to talk, one of which is the usual one.</summary>
public sealed class RuntimeObjectHotspotGroup : RuntimeObject
{
    public RuntimeObjectNpcHotspot[]? Hotspots { get; set; }
}
