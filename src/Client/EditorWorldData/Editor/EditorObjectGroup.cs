using System;

namespace Client.EditorWorldData;

/// <summary>Lists editor objects that the game reads together.</summary>
public sealed class EditorObjectGroup : EditorObject
{
    public EditorObject[]? Objects { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectGroup);
}
