namespace Client.EditorWorldData;

/// <summary>A list of placement records that the game reads together.</summary>
public sealed class RuntimeObjectGroup : RuntimeObject
{
    public RuntimeObject[]? Objects { get; set; }
}
