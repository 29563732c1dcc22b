using System;
using Client.EditorWorldData.EditorObjects;

namespace Client.EditorWorldData;

/// <summary>Names a sound event for other code to play, such as the music of an activity.</summary>
public sealed class EditorObjectFMODEventKey : EditorObject
{
    public SerializableFieldInfo? FMODEventKey { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectFMODEventKey);
}
