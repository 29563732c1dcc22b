namespace Client.EditorWorldData;

/// <summary>Spots for a number of classmates. Not used at present.</summary>
public sealed class RuntimeObjectStudentCrowdSpots : RuntimeObject
{
    public long MinNpc { get; set; }

    public long MaxNpc { get; set; }

    public float SpotRange { get; set; }

    public bool WalkOnly { get; set; }

    public RuntimeObjectStudentCrowdSpot[]? Spots { get; set; }
}
