/*
 * Pairs the roll call's activity type with the creation of its main loop.
 */
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.RollCall;

/// <summary>The configuration of <see cref="RollCallActivity"/>.</summary>
public sealed class RollCallActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.RollCall;

    /// <summary>
    /// Only the sequence is passed on; the pupils come from the selected class, so the other
    /// arguments have no effect.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new RollCallActivity(activitySequence);
}
