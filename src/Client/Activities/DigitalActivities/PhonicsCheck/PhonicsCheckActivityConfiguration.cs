/*
 * Links the phonics check's activity type to the class that runs it, and adds no requirements of
 * its own.
 */
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>The configuration of <see cref="PhonicsCheckActivity"/>.</summary>
public sealed class PhonicsCheckActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.PhonicsCheck;

    /// <summary>
    /// The data must be a word list, or the cast throws. The executor and the tracker are not
    /// passed on.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new PhonicsCheckActivity((WordListActivityData)activityData!, activitySequence);
}
