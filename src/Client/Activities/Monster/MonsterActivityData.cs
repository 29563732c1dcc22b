using System.Collections.Generic;
using GameWorld.Learning.Core;

namespace Client.Activities.Monster;

/// <summary>The words of one monster game, and the forms in which they are asked and answered.</summary>
public sealed class MonsterActivityData(List<LearningElement> learningElements, TrackedLearningCategory learningCategory)
    : WordListActivityData(learningElements)
{
    /// <summary>The category under which the results are recorded.</summary>
    public TrackedLearningCategory LearningCategory { get; set; } = learningCategory;

    /// <summary>The form of the child's answers. With <c>Speech</c> they are spoken, with <c>Phonic</c> spelt, and otherwise thrown whole.</summary>
    /// <remarks>At present the program starts all games with pictures.</remarks>
    public LearningCategory AnswerCategory { get; set; } = Activities.LearningCategory.Image;

    /// <summary>The form in which the sign presents the word.</summary>
    public LearningCategory QuestionCategory { get; set; } =
        learningCategory == TrackedLearningCategory.ListenUnderstandWord ? Activities.LearningCategory.Speech : Activities.LearningCategory.Reading;
}
