using System;

namespace Client.EditorWorldData;

/// <summary>Places one spot of an <see cref="EditorObjectStudentCrowdSpots"/>. Not used at present.</summary>
public sealed class EditorObjectStudentCrowdSpot : EditorObject
{
    public bool SittingAllowed { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectStudentCrowdSpot);
}
