using System;

namespace Client.EditorWorldData;

/// <summary>Places a volume inside which the area uses another camera. Not used at present.</summary>
public sealed class EditorObjectTriggerCamera : EditorObjectTrigger
{
    public EditorObjectCamera? Camera { get; set; }

    public bool SmoothTransition { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectTriggerCamera);
}
