namespace Client.EditorWorldData;

/// <summary>A point at which a story continues. Not used at present.</summary>
public sealed class RuntimeObjectActionPoint : RuntimeObject
{
    public float Radius { get; set; }
}
