namespace Client.Entities.ActivityLauncher;

/// <summary>The options of an activity's run.</summary>
public sealed class ActivitySequenceConfiguration
{
    public static ActivitySequenceConfiguration Default { get; } = new();

    public bool GrowthMindsetSequenceEnabled { get; init; } = true;
}
