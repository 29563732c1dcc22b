using System;
using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>Places an NPC, together with the player and the camera during a dialogue with it.</summary>
public sealed class EditorObjectNpcHotspot : EditorObject
{
    public EditorObjectCamera? Camera { get; set; }

    public EditorObject? PlayerPosition { get; set; }

    public EditorObject? NpcPosition { get; set; }

    public AreaNames Area => ActiveArea;

    public bool IsDefaultHotspot { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectNpcHotspot);

    /// <summary>Draws nothing.</summary>
    protected override void DrawOwnShapes()
    {
    }
}
