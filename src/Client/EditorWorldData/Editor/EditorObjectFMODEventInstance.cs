using System;
using Client.EditorWorldData.EditorObjects;

namespace Client.EditorWorldData;

/// <summary>Places a sound emitter.</summary>
/// <remarks>The attenuation, <see cref="FadeOutWhenStopping"/> and <see cref="TriggerOnce"/> have no effect at present.</remarks>
public sealed class EditorObjectFMODEventInstance : EditorObject
{
    public SerializableFieldInfo? FMODEventKey { get; set; }

    public bool OverrideAttenuation { get; set; }

    public float MinAttenuation { get; set; }

    public float MaxAttenuation { get; set; }

    public bool FadeOutWhenStopping { get; set; } = true;

    public bool TriggerOnce { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectFMODEventInstance);
}
