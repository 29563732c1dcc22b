namespace Client.EditorWorldData;

/// <summary>A place at which a story goes on.</summary>
public sealed class RuntimeObjectActionPoint : RuntimeObject
{
    public float Radius { get; set; }
}
