using System;

namespace Client.EditorWorldData;

/// <summary>Places a spot where the player meets an opponent. Not used at present.</summary>
public sealed class EditorObjectCombatHotspot : EditorObject
{
    /// <summary>Whether the opponent is a boss.</summary>
    public bool Boss { get; set; }

    public EditorObject? PlayerPosition { get; set; }

    public EditorObject? EnemyPosition { get; set; }

    public EditorObjectCamera? Camera { get; set; }

    public EditorObjectNpcHotspot? NpcHotspot { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectCombatHotspot);
}
