using System;

namespace Client.EditorWorldData;

/// <summary>Places a line between two parts of an area, each of which has its own camera.</summary>
public sealed class EditorObjectTriggerCameraThreshold : EditorObjectTrigger
{
    /// <summary>The camera for the threshold's forward side.</summary>
    public EditorObjectCamera? FrontCamera { get; set; }

    public EditorObjectCamera? BackCamera { get; set; }

    /// <summary>The duration of the change between the cameras, in seconds.</summary>
    public float TransitionTime { get; set; } = 1.5f;

    public override Type GetRuntimeType() => typeof(RuntimeObjectTriggerCameraThreshold);
}
