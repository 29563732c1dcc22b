namespace Client.Entities.ActivityLauncher;

/// <summary>What belongs to the run of an activity.</summary>
public sealed class ActivitySequenceConfiguration
{
    public bool GrowthMindsetSequenceEnabled { get; set; } = true;
}
