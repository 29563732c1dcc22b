using System;

namespace Client.EditorWorldData;

/// <summary>Places a spot where the player meets an opponent.</summary>
public sealed class EditorObjectCombatHotspot : EditorObject
{
    /// <summary>Will this be used for boss fights?</summary>
    public bool Boss { get; set; }

    public EditorObject? PlayerPosition { get; set; }

    /// <summary>Ordered: Left, Middle, Right</summary>
    public EditorObject? EnemyPosition { get; set; }

    public EditorObjectCamera? Camera { get; set; }

    public EditorObjectNpcHotspot? NpcHotspot { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectCombatHotspot);
}
