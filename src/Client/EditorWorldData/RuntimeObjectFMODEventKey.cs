namespace Client.EditorWorldData;

/// <summary>A sound event for other code to play, such as the music of an activity.</summary>
public sealed class RuntimeObjectFMODEventKey : RuntimeObject
{
    /// <summary>A member of one of the enumerations below <c>Client.FMOD.Banks</c>.</summary>
    public object? FMODEventKey { get; set; }
}
