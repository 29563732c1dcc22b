using System.Collections.Generic;
using Client.EditorWorldData;
using GameEngine;
using Tech.General;

namespace Client;

/// <summary>Several places where an animal can stand and talk, one of which is the usual one.</summary>
public sealed class HotspotGroup
{
    private readonly List<RuntimeObjectNpcHotspot> _robotHotspots;

    public HotspotGroup(RuntimeObjectHotspotGroup hotspotGroup)
    {
        _robotHotspots = [.. hotspotGroup.Hotspots ?? []];
        DefaultHotspot = _robotHotspots.Find(static hotspot => hotspot.IsDefaultHotspot);
        if (DefaultHotspot == null)
            EngineLog.Error("Could not find am expected default hotspot");
    }

    public RuntimeObjectNpcHotspot? DefaultHotspot { get; set; }

    public RuntimeObjectNpcHotspot GetRandomHotspot() => Rand.RandomItem(_robotHotspots);
}
