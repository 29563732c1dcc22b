/*
 * Describes the game to the launcher: what it requires, and how its data, main loop, tutorial and
 * celebration are created. The requirements mirror what RobotTalkActivity loads, so a change to
 * its recordings or sentence structures has to be made in both places.
 */
using System;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Activities.RobotTalk.Tutorials;
using Client.Entities.ActivityLauncher;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Learning;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data;

namespace Client.Activities.RobotTalk;

/// <summary>The configuration of robot talk. It needs words whose sentences are recorded in the voices of the robot and of a classmate.</summary>
public sealed class RobotTalkActivityConfiguration : ActivityConfiguration
{
    /// <summary>
    /// One more than the five sentences of a game (MaxQuestion).
    /// </summary>
    public const int FewestWords = 6;

    public override EngineActivityType Type => EngineActivityType.RobotTalk;

    public override Type ActivityDataType => typeof(RobotTalkActivityData);

    public override bool RequiresMicrophone => true;

    /// <summary>
    /// Data of another type becomes null through the cast and is passed on as such; the activity's
    /// constructor accepts null.
    /// </summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        new RobotTalkActivity(activityData as RobotTalkActivityData, activitySequence, learningElementTracker);

    /// <summary>
    /// The two voice types are the ones that LoadAllContent loads, and it loads only structures
    /// that are not questions. Dropping one of these requirements would admit words for which a
    /// recording or sentence may be missing.
    /// </summary>
    public override List<ActivityRequirement> CreateActivityRequirements() =>
    [
        GameRequirements.NotExcluded,
        RequirePartOfSpeech.Exclude(PartOfSpeech.Number),
        GameRequirements.AtLeast(FewestWords),
        new RequireLearningCategory(TrackedLearningCategory.ListenUnderstandWord),
        new RequireStructureVoiceOver(RobotTalkActivity.RobotVoice),
        new RequireStructureVoiceOver(RobotTalkActivity.StudentVoice),
        new RequiresNoneQuestionStructure(),
    ];

    /// <summary>
    /// A null list becomes an empty one, so the data object holds a list in either case.
    /// </summary>
    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new RobotTalkActivityData(learningElements ?? [], learningCategory);

    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new RobotTalkWowMoment(activityMainLoop);

    /// <summary>
    /// The cast throws if the main loop belongs to another activity.
    /// </summary>
    public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop) =>
        new RobotTalkTutorial((RobotTalkActivity)activityMainLoop);
}
