/*
 * Links the wordbuilding check's activity type to the class that runs it, and adds no requirements
 * of its own.
 */
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>The configuration of <see cref="WordbuildingCheckActivity"/>.</summary>
public sealed class WordbuildingCheckActivityConfiguration : WordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.WordbuildingCheck;

    /// <summary>
    /// A word list is required, since other data makes the cast throw. The executor and the tracker
    /// are left unused.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new WordbuildingCheckActivity((WordListActivityData)activityData!, activitySequence);
}
