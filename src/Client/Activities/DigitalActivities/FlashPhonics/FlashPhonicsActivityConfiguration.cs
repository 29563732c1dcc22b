/*
 * Ties the game to its activity type, its launch requirements and its word list data, so that a
 * launcher can create it.
 */
using System.Collections.Generic;
using Client.Classroom.Curriculum;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>The configuration of <see cref="FlashPhonicsActivity"/>.</summary>
public sealed class FlashPhonicsActivityConfiguration : PhonicsWordListActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.FlashPhonics;

    public override List<ActivityRequirement> CreateActivityRequirements() =>
        [GameRequirements.NotExcluded, GameRequirements.AtLeast(3), new RequiresCurriculumObject(typeof(CurriculumPhonicsWordList))];

    /// <summary>
    /// The cast fails for other curriculum objects, so its type must stay the same as the one named
    /// in the requirements above.
    /// </summary>
    public override ActivityData CreateActivityData(CurriculumObject activityDataSource) =>
        new PhonicsWordListActivityData((CurriculumPhonicsWordList)activityDataSource);

    /// <summary>
    /// Expects the data made by CreateActivityData. The variation executor and the tracker are not
    /// passed on to the game.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) => new FlashPhonicsActivity((PhonicsWordListActivityData)activityData!, activitySequence);
}
