using System.Collections.Generic;
using Client.EditorWorldData;
using Tech.General;

namespace Client;

/// <summary>Several places where an NPC can stand and talk, one of which is the default. Not used at present.</summary>
public sealed class HotspotGroup
{
    private readonly List<RuntimeObjectNpcHotspot> _hotspots;

    public HotspotGroup(RuntimeObjectHotspotGroup hotspotGroup)
    {
        _hotspots = [.. hotspotGroup.Hotspots ?? []];
        DefaultHotspot = _hotspots.Find(static hotspot => hotspot.IsDefaultHotspot);
        if (DefaultHotspot == null)
            Log.Error("Could not find am expected default hotspot");
    }

    public RuntimeObjectNpcHotspot? DefaultHotspot { get; set; }

    public RuntimeObjectNpcHotspot GetRandomHotspot() => Rand.RandomItem(_hotspots);
}
