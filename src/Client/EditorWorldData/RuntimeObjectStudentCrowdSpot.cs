namespace Client.EditorWorldData;

/// <summary>One spot of a <see cref="RuntimeObjectStudentCrowdSpots"/>.</summary>
public sealed class RuntimeObjectStudentCrowdSpot : RuntimeObject
{
    public bool SittingAllowed { get; set; }
}
