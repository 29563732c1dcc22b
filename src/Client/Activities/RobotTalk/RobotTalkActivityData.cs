using System.Collections.Generic;
using GameWorld.Learning.Core;

namespace Client.Activities.RobotTalk;

/// <summary>The words of one game of robot talk.</summary>
public sealed class RobotTalkActivityData(List<LearningElement> learningElements, TrackedLearningCategory learningCategory)
    : WordListActivityData(learningElements)
{
    /// <summary>Not used at present.</summary>
    public List<LearningElement> LearningElements { get; } = learningElements;

    public TrackedLearningCategory LearningCategory { get; } = learningCategory;
}
