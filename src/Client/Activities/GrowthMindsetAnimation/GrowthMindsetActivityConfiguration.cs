/*
 * Connects the growth mindset story to the launchers. It names no requirements, so
 * SelectLearningContent passes on a null word list.
 */
using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.GrowthMindsetAnimation;

/// <summary>Describes and creates <see cref="GrowthMindsetActivity"/>.</summary>
public sealed class GrowthMindsetActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.GrowthMindset;

    public override Type ActivityDataType => typeof(GMAnimationActivityData);

    /// <summary>
    /// The data must be a non-null GMAnimationActivityData, because the activity's constructor
    /// reads the scene name from it.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new GrowthMindsetActivity((GMAnimationActivityData)activityData!, activitySequence);

    /// <summary>
    /// Ignores both arguments, so a dynamic launcher offers part 1 whatever the child's level.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new GMAnimationActivityData(GMAnimationType.ThePowerOfYetPart1);
}
