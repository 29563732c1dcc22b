using System;
using System.Collections.Generic;

namespace Client.EditorWorldData;

/// <summary>Collects the hotspots among which an NPC can choose.</summary>
public sealed class EditorObjectHotspotGroup : EditorObject
{
    private List<EditorObjectNpcHotspot> _hotspots = [];

    /// <summary>The hotspots of the group. Both reading and setting copy the array.</summary>
    public EditorObjectNpcHotspot[] Hotspots
    {
        get => [.. _hotspots];
        set => _hotspots = [.. value ?? []];
    }

    public override Type GetRuntimeType() => typeof(RuntimeObjectHotspotGroup);

    /// <summary>Not used at present.</summary>
    public void AddHotspot(EditorObjectNpcHotspot hotspot)
    {
        if (!_hotspots.Contains(hotspot))
            _hotspots.Add(hotspot);
    }

    /// <summary>Not used at present.</summary>
    public void DeleteHotspot(EditorObjectNpcHotspot hotspot) => _hotspots.Remove(hotspot);
}
