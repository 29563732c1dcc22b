namespace Client.EditorWorldData;

/// <summary>Gives the area another camera as long as the child is inside.</summary>
public sealed class RuntimeObjectTriggerCamera : RuntimeObjectTrigger
{
    public RuntimeObjectCamera? Camera { get; set; }

    /// <summary>Whether the cameras blend instead of cutting.</summary>
    public bool SmoothTransition { get; set; }
}
