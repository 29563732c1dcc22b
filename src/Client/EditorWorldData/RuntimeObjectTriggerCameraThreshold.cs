namespace Client.EditorWorldData;

/// <summary>A line between two parts of an area. When the player crosses it, the camera of the other part takes over.</summary>
public sealed class RuntimeObjectTriggerCameraThreshold : RuntimeObjectTrigger
{
    /// <summary>The camera for the threshold's forward side.</summary>
    public RuntimeObjectCamera? FrontCamera { get; set; }

    public RuntimeObjectCamera? BackCamera { get; set; }

    /// <summary>The duration of the change between the cameras, in seconds.</summary>
    public float TransitionTime { get; set; }
}
