/*
 * Links the nursery rhyme's activity type to its data class, and turns curriculum data into
 * activity data and that into a running activity.
 */
using System;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Describes and creates <see cref="NurseryRhymeActivity"/>.</summary>
public sealed class NurseryRhymeActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.NurseryRhyme;

    public override Type ActivityDataType => typeof(NurseryRhymeActivityData);

    /// <summary>
    /// The data must be a NurseryRhymeActivityData, or the cast throws. The variation executor and
    /// the tracker are not passed on.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new NurseryRhymeActivity((NurseryRhymeActivityData)activityData!, activitySequence);

    /// <summary>
    /// Accepts only a CurriculumNurseryRhyme; the result has the type that ActivityDataType names.
    /// </summary>
    public override ActivityData CreateActivityData(CurriculumObject activityDataSource) =>
        new NurseryRhymeActivityData((CurriculumNurseryRhyme)activityDataSource);
}
