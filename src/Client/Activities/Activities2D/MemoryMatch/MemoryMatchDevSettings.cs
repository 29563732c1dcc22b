namespace Client.Activities.MemoryMatch;

/// <summary>The tuning values of the memory game, in seconds, degrees and scale factors.</summary>
public static class MemoryMatchDevSettings
{
    public const float AgeGroup1PreviewTime = 5;
    public const float AgeGroup2PreviewTime = 3;
    public const float AgeGroup3PreviewTime = 1;
    public const float GrowScaleMultiplier = 1.2f;
    public const float ScaleTime = 0.25f;
    public const float ShrinkScaleMultiplier = 0.9f;
    public const float ShrinkTime = 0.1f;
    public const float IncorrectRotation = 30;
    public const float IncorrectRotationTime = 0.2f;

    /// <summary>The duration of each half of a card's turn.</summary>
    public const float CardFlipDuration = 0.25f;
}
