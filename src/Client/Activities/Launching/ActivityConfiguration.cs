using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameEngine;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Entities.ActivityLauncher;

/// <summary>Describes one type of activity and creates the parts of its runs. It is stateless, so all runs share one instance.</summary>
public abstract class ActivityConfiguration
{
    public abstract EngineActivityType Type { get; }

    /// <summary>The type that the activity data of a lesson must have.</summary>
    public virtual Type ActivityDataType => typeof(ActivityData);

    public virtual bool RequiresMicrophone => false;

    /// <summary>Whether this computer has the hardware that the activity needs.</summary>
    public bool IsSupported => !RequiresMicrophone || Microphone.Devices.Any();

    public abstract ActivityMainLoop CreateActivity(
        ActivityData? activityData,
        ActivitySequence activitySequence,
        ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker);

    /// <summary>Returns the conditions that learning content must meet for the activity to be played with it, or null if there are none.</summary>
    public virtual List<ActivityRequirement>? CreateActivityRequirements() => null;

    /// <summary>Creates activity data from words that were chosen for a child.</summary>
    /// <param name="learningElements">The chosen words, or null if the requirements ask for no words.</param>
    public virtual ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        throw new NotImplementedException("ActivityType=" + Type);

    /// <summary>Creates activity data from a curriculum object, such as a rhyme, a book or a word list.</summary>
    public virtual ActivityData CreateActivityData(CurriculumObject activityDataSource) =>
        throw new NotImplementedException("ActivityType=" + Type);

    /// <summary>Creates the object that chooses the activity's place, or returns null if the activity is the same everywhere.</summary>
    public virtual ActivityVariationExecutor? CreateActivityVariationExecutor() => null;

    public virtual ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new DummyWowMoment(activityMainLoop);

    public virtual UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new DummyTutorial(activityMainLoop);

    /// <summary>Returns the learning categories that the activity can practise, or null if it has no requirements. Not used at present.</summary>
    /// <exception cref="InvalidOperationException">There are requirements, but none of them names learning categories.</exception>
    public TrackedLearningCategory[]? GetRequireLearningCategories() =>
        CreateActivityRequirements()?.OfType<RequireLearningCategory>().First().LearningCategories;
}
