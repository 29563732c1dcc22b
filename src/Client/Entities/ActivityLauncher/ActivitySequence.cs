using System;
using Client.Activities;

namespace Client.Entities.ActivityLauncher;

/// <summary>The run of one activity.</summary>
public sealed class ActivitySequence(
    ActivityConfiguration activityConfig, ActivityData? activityData, ActivityVariationExecutor? variation, ActivitySequenceConfiguration configuration)
{
    public ActivityConfiguration ActivityConfig { get; } = activityConfig;

    public ActivityData? ActivityData { get; } = activityData;

    public ActivityVariationExecutor? Variation { get; } = variation;

    public ActivitySequenceConfiguration Configuration { get; } = configuration;

    public void StartWhenReady() => throw new NotSupportedException($"Nothing plays {ActivityConfig.Type} yet");

    /// <summary>Asks the activity to end; the activity manager has no current one once it has.</summary>
    public void Quit() => throw new NotSupportedException($"Nothing plays {ActivityConfig.Type} yet");
}
