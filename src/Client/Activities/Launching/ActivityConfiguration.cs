using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Entities.ActivityLauncher;

/// <summary>Describes one kind of activity and makes its parts. It keeps no state, so one serves every run.</summary>
public abstract class ActivityConfiguration
{
    public abstract EngineActivityType Type { get; }

    /// <summary>The class of data that the activity wants, exactly.</summary>
    public virtual Type ActivityDataType => typeof(ActivityData);

    public virtual bool RequiresMicrophone => false;

    public abstract ActivityMainLoop CreateActivity(
        ActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker);

    /// <summary>What words must be like to be played with; null if anything goes.</summary>
    public virtual List<ActivityRequirement>? CreateActivityRequirements() => null;

    /// <summary>Data from words that were chosen for a child.</summary>
    /// <param name="learningElements">Null if the requirements ask for none.</param>
    public virtual ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        throw new NotImplementedException("ActivityType=" + Type);

    /// <summary>Data from a rhyme, a book or a list of the curriculum.</summary>
    public virtual ActivityData CreateActivityData(CurriculumObject activityDataSource) =>
        throw new NotImplementedException("ActivityType=" + Type);

    /// <summary>Null if the activity is the same everywhere.</summary>
    public virtual ActivityVariationExecutor? CreateActivityVariationExecutor() => null;

    public virtual ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new DummyWowMoment(activityMainLoop);

    public virtual UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new DummyTutorial(activityMainLoop);

    /// <summary>Null without requirements; requirements that name no categories are a mistake.</summary>
    public TrackedLearningCategory[]? GetRequireLearningCategories() =>
        CreateActivityRequirements()?.OfType<RequireLearningCategory>().First().LearningCategories;
}
