namespace Client.Entities.ActivityLauncher;

/// <summary>What belongs to the run of an activity.</summary>
public sealed class ActivitySequenceConfiguration
{
    public static ActivitySequenceConfiguration Default { get; } = new();

    public bool GrowthMindsetSequenceEnabled { get; init; } = true;
}
