using System;
using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>Says where an NPC stands and how a dialogue with it is staged.</summary>
public sealed class EditorObjectNpcHotspot : EditorObject
{
    public EditorObjectCamera? Camera { get; set; }

    public EditorObject? PlayerPosition { get; set; }

    public EditorObject? NpcPosition { get; set; }

    public AreaNames Area => ActiveArea;

    public bool IsDefaultHotspot { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectNpcHotspot);
}
