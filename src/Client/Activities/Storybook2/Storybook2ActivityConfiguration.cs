/*
 * Ties the Storybook2 activity type to its data class and creates both. The data comes from a
 * fixed default or from a curriculum object, and CreateActivity passes it on to a new activity.
 */
using System;
using System.Collections.Generic;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Storybook2;

/// <summary>Describes and creates <see cref="Storybook2Activity"/>.</summary>
public sealed class Storybook2ActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Storybook2;

    public override Type ActivityDataType => typeof(Storybook2ActivityData);

    /// <summary>
    /// The variation executor and the element tracker are ignored.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new Storybook2Activity(activityData, activitySequence);

    /// <summary>
    /// The default book is returned whatever the category and elements are.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        Storybook2ActivityData.DefaultStorybook2;

    /// <summary>
    /// Any other kind of curriculum object makes the cast throw.
    /// </summary>
    public override ActivityData CreateActivityData(CurriculumObject activityDataSource) =>
        new Storybook2ActivityData((CurriculumStorybook2)activityDataSource);
}
