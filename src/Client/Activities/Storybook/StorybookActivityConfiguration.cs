using System;
using System.Collections.Generic;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;

namespace Client.Activities.Storybook;

public sealed class StorybookActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Storybook;

    public override Type ActivityDataType => typeof(TopicStorybookActivityData);

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new StorybookActivity(activityData, activitySequence);

    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new TopicStorybookActivityData(TopicActivityData.DefaultTopic.Topic);
}
