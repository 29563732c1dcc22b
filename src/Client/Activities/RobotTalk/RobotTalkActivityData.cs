using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.RobotTalk;

/// <summary>The words of one game of robot talk.</summary>
public sealed class RobotTalkActivityData(List<LearningElement> learningElements, TrackedLearningCategory learningCategory)
    : WordListActivityData([.. learningElements.Select(static element => element.CurriculumObject as CurriculumWord)], name: null)
{
    public List<LearningElement> LearningElements { get; } = learningElements;

    public TrackedLearningCategory LearningCategory { get; } = learningCategory;
}
