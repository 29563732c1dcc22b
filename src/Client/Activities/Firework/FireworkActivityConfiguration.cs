/*
 * Connects the firework show to the activity launcher. It names the activity and data types, lists
 * what the words must satisfy, and builds the data, main loop, wow moment and tutorial. The wow
 * moment and the tutorial cast the main loop they are given to FireworkActivity, the type that
 * CreateActivity returns, so the three methods must change together.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.Firework.Tutorials;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data;

namespace Client.Activities.Firework;

/// <summary>Describes the firework show, which needs words with a question and a recorded answer that can have gaps.</summary>
public sealed class FireworkActivityConfiguration : ActivityConfiguration
{
    public override EngineActivityType Type => EngineActivityType.Firework;

    public override Type ActivityDataType => typeof(FireworkActivityData);

    /// <summary>
    /// Activity data of another type becomes null through the "as" cast instead of throwing here,
    /// so FireworkActivity receives null in that case. The variation executor is not passed on.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new FireworkActivity(activityData as FireworkActivityData, activitySequence, learningElementTracker);

    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        GameRequirements.AtLeast(FireworkActivitySettings.MaximumRound),
        RequirePartOfSpeech.Exclude(PartOfSpeech.Number),
        new RequireQuestion(),
        new RequireClozeStructure(),
        new RequireStructureVoiceOver(FireworkActivity.Narrator),
        new RequireLearningCategory(TrackedLearningCategory.ReadUnderstandWord, TrackedLearningCategory.ListenUnderstandWord),
    ];

    /// <summary>
    /// A missing word list becomes an empty one, so the data object never receives null.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new FireworkActivityData(learningCategory, learningElements ?? []);

    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) =>
        new FireworkWowMoment((FireworkActivity)activityMainLoop);

    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) =>
        new FireworkTutorial((FireworkActivity)activityMainLoop);
}
