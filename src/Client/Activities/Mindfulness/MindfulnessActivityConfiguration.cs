/*
 * Connects the breathing exercise to the activity launcher; the exercise needs no learning
 * content, so default data is used where none is given.
 */
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Mindfulness;

/// <summary>Describes and creates <see cref="MindfulnessActivity"/>.</summary>
public sealed class MindfulnessActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.MindfulBreathing;

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new MindfulnessActivity(activityData ?? ActivityData.Default, activitySequence);

    /// <summary>
    /// Ignores the category and the elements, so the result is the same for each call's arguments,
    /// null elements included.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        ActivityData.Default;
}
