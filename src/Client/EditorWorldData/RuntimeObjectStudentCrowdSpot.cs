namespace Client.EditorWorldData;

/// <summary>One spot of a <see cref="RuntimeObjectStudentCrowdSpots"/>. Not used at present.</summary>
public sealed class RuntimeObjectStudentCrowdSpot : RuntimeObject
{
    public bool SittingAllowed { get; set; }
}
