namespace Client.EditorWorldData;

/// <summary>A threshold with a camera for each side.</summary>
public sealed class RuntimeObjectTriggerCameraThreshold : RuntimeObjectTrigger
{
    /// <summary>The camera for the threshold's forward side.</summary>
    public RuntimeObjectCamera? FrontCamera { get; set; }

    public RuntimeObjectCamera? BackCamera { get; set; }

    /// <summary>The duration of the change between the cameras, in seconds.</summary>
    public float TransitionTime { get; set; }
}
