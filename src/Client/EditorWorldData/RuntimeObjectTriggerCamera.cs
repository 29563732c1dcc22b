namespace Client.EditorWorldData;

/// <summary>A volume inside which the area uses another camera. Not used at present.</summary>
public sealed class RuntimeObjectTriggerCamera : RuntimeObjectTrigger
{
    public RuntimeObjectCamera? Camera { get; set; }

    /// <summary>Whether the cameras blend instead of cutting.</summary>
    public bool SmoothTransition { get; set; }
}
