using System;
using System.Collections.Generic;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Storybook;

/// <summary>Creates the activity that reads the picture book of a topic.</summary>
public sealed class StorybookActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Storybook;

    public override Type ActivityDataType => typeof(TopicStorybookActivityData);

    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new StorybookActivity(activityData as TopicStorybookActivityData, activitySequence, activitySequence.ActivityLauncher?.SceneObject);

    /// <summary>Returns data without a book, which the activity refuses: storybooks only start with data that names the book.</summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        TopicActivityData.DefaultTopic;

    public override ActivityData CreateActivityData(CurriculumObject activityDataSource) =>
        new TopicStorybookActivityData((CurriculumTopicStorybook)activityDataSource);
}
