/*
 * Describes the art class to the launcher: which learning elements it can use, and how its data,
 * main loop, closing sequence and tutorial are created. The factory methods that take a main loop
 * cast it to DrawingActivity, so they only accept one made by CreateActivity.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data;

namespace Client.Activities.Drawing;

/// <summary>The configuration of the art class. It needs words with sentences that can serve as the title of a picture.</summary>
public sealed class DrawingActivityConfiguration : ActivityConfiguration
{
    /// <summary>
    /// DrawingActivity asserts one word per painting position in the garden, so more than six
    /// positions would need a higher number here.
    /// </summary>
    private const int FewestWords = 6;

    public override EngineActivityType Type => EngineActivityType.Drawing;

    public override Type ActivityDataType => typeof(DrawingActivityData);

    /// <summary>
    /// Data of another type becomes null here instead of throwing, and is passed on to the
    /// constructor as null.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new DrawingActivity(activityData as DrawingActivityData, activitySequence, learningElementTracker);

    /// <summary>
    /// Both voices are required because each painter has a narrator's recording for its picture and
    /// a student's for its title.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        GameRequirements.AtLeast(FewestWords),
        RequirePartOfSpeech.Exclude(PartOfSpeech.Number),
        new RequireStructureVoiceOver(DrawingActivity.NarratorVoice),
        new RequireStructureVoiceOver(DrawingActivity.StudentVoice),
        new RequiresStructureWithStartWords(
        [
            ["It's"], ["They're"], ["This", "is", "a"],
            ["These", "are", "[input]."], ["These", "are", "[noun-s]."], ["Those", "are", "[input]."], ["Those", "are", "[noun-s]."],
        ]),
        new RequireLearningCategory(TrackedLearningCategory.ReadUnderstandWord, TrackedLearningCategory.ListenUnderstandWord),
    ];

    /// <summary>
    /// Without learning elements the data gets an empty list, not null.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new DrawingActivityData(learningCategory, learningElements ?? []);

    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) =>
        new DrawingActivityWowSequence((DrawingActivity)activityMainLoop);

    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) => new DrawingTutorial((DrawingActivity)activityMainLoop);
}
