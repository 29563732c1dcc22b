using System;

namespace Client.EditorWorldData;

/// <summary>Places a threshold with a camera for each side.</summary>
public sealed class EditorObjectTriggerCameraThreshold : EditorObjectTrigger
{
    /// <summary>Front: Camera to switch to when entering the FORWARD side of the collider</summary>
    public EditorObjectCamera? FrontCamera { get; set; }

    public EditorObjectCamera? BackCamera { get; set; }

    /// <summary>In seconds.</summary>
    public float TransitionTime { get; set; } = 1.5f;

    public override Type GetRuntimeType() => typeof(RuntimeObjectTriggerCameraThreshold);
}
