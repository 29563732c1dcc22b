using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Wrenfold.Shared.Learning;

namespace Client.Activities.GrowthMindsetAnimation;

public sealed class GrowthMindsetActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.GrowthMindset;

    public override Type ActivityDataType => typeof(GMAnimationActivityData);

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor, ILearningElementTracker? learningElementTracker) =>
        new GrowthMindsetActivity((activityData as GMAnimationActivityData)!, activitySequence);

    public override ActivityData CreateActivityData(LearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new GMAnimationActivityData(GMAnimationType.ThePowerOfYetPart1);
}
