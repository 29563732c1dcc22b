namespace Client.EditorWorldData;

/// <summary>One place of <see cref="RuntimeObjectStudentCrowdSpots"/>.</summary>
public sealed class RuntimeObjectStudentCrowdSpot : RuntimeObject
{
    public bool SittingAllowed { get; set; }
}
