using System;
using System.Collections.Generic;

namespace Client.EditorWorldData;

/// <summary>Collects the hotspots among which an NPC can choose. Not used at present.</summary>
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

    public void AddHotspot(EditorObjectNpcHotspot hotspot)
    {
        if (!_hotspots.Contains(hotspot))
            _hotspots.Add(hotspot);
    }

    public void DeleteHotspot(EditorObjectNpcHotspot hotspot) => _hotspots.Remove(hotspot);
}
