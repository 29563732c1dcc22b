/*
 * Connects the songs activity to the launcher: it supplies the requirements, the data, the
 * variation executor, the main loop and the tutorial. Data made here from a category or a
 * curriculum song is what CreateActivity later expects to receive. The class holds no state of its
 * own.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.Songs.Tutorials;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Songs;

/// <summary>Describes the songs activity. Its requirements only decide whether it is offered: songs bring their own words.</summary>
public sealed class SongsActivityConfiguration : ActivityConfiguration
{
    private const int MinimumElements = 6;

    public override EngineActivityType Type => EngineActivityType.Songs;

    public override Type ActivityDataType => typeof(SongActivityData);

    /// <summary>
    /// Data of any other type reaches the activity as null, because the cast does not throw. A null
    /// executor is replaced by a new default one.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new SongsActivity(
            activityData as SongActivityData, activitySequence, activityVariationExecutor ?? CreateActivityVariationExecutor(), learningElementTracker);

    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        GameRequirements.AtLeast(MinimumElements),
        GameRequirements.ReadOrHeard,
    ];

    /// <summary>
    /// Both arguments are ignored, so the elements counted against MinimumElements never reach the
    /// song data.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new SongActivityData();

    /// <summary>
    /// Unlike the cast in CreateActivity, this one throws for a curriculum object that is not a
    /// CurriculumSong.
    /// </summary>
    public override ActivityData CreateActivityData(CurriculumObject activityDataSource) => new SongActivityData((CurriculumSong)activityDataSource);

    public override ActivityVariationExecutor CreateActivityVariationExecutor() => new SongsActivityVariantExecutor();

    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new SongsTutorial((SongsActivity)activityMainLoop);
}
