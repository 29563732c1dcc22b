namespace Client.EditorWorldData;

/// <summary>A sound that somebody else plays here, for example the music of an activity.</summary>
public sealed class RuntimeObjectFMODEventKey : RuntimeObject
{
    /// <summary>A member of one of the enumerations below <c>Client.FMOD.Banks</c>.</summary>
    public object? FMODEventKey { get; set; }
}
