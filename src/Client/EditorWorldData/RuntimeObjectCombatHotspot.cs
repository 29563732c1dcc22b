namespace Client.EditorWorldData;

/// <summary>A spot where the player meets an opponent. Not used at present.</summary>
public sealed class RuntimeObjectCombatHotspot : RuntimeObject
{
    public string? Name { get; set; }

    public bool Boss { get; set; }

    public RuntimeObject? PlayerPosition { get; set; }

    public RuntimeObject? EnemyPosition { get; set; }

    public RuntimeObjectCamera? Camera { get; set; }

    public RuntimeObjectNpcHotspot? NpcHotspot { get; set; }
}
