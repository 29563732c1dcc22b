namespace Client.EditorWorldData;

/// <summary>Records that belong together.</summary>
public sealed class RuntimeObjectGroup : RuntimeObject
{
    public RuntimeObject[]? Objects { get; set; }
}
