namespace Client.EditorWorldData;

/// <summary>A point at which a story continues.</summary>
public sealed class RuntimeObjectActionPoint : RuntimeObject
{
    public float Radius { get; set; }
}
