namespace Client.EditorWorldData;

/// <summary>A line with a camera for each side.</summary>
public sealed class RuntimeObjectTriggerCameraThreshold : RuntimeObjectTrigger
{
    /// <summary>The camera for the threshold's forward side.</summary>
    public RuntimeObjectCamera? FrontCamera { get; set; }

    public RuntimeObjectCamera? BackCamera { get; set; }

    /// <summary>In seconds.</summary>
    public float TransitionTime { get; set; }
}
