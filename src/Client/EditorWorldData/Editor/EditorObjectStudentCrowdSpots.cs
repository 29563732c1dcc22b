using System;

namespace Client.EditorWorldData;

/// <summary>Lists spots for a number of classmates. Not used at present.</summary>
public sealed class EditorObjectStudentCrowdSpots : EditorObject
{
    public long MinNpc { get; set; }

    public long MaxNpc { get; set; }

    public float SpotRange { get; set; }

    public bool WalkOnly { get; set; }

    public EditorObjectStudentCrowdSpot[]? Spots { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectStudentCrowdSpots);
}
