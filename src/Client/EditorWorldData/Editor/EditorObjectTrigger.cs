using System;
using System.Numerics;
using Client.Areas;

namespace Client.EditorWorldData;

/// <summary>Places a trigger volume, whose size is the object's scale.</summary>
public class EditorObjectTrigger : EditorObject
{
    public AreaNames Area => ActiveArea;

    /// <summary>The point at which the player stands to use the trigger, in world coordinates.</summary>
    public Vector3 InteractionPoint { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectTrigger);

    protected override void Wake()
    {
        base.Wake();
        PreviewType = EditorObjectPreviewType.CubeScaled;
    }
}
