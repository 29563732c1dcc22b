using System.Collections.Generic;
using GameWorld.Learning.Core;

namespace Client.Activities.Fishing;

/// <summary>The words of a game of fishing, and the forms in which the pelicans ask and the fish answer.</summary>
public sealed class FishingActivityData(List<LearningElement> learningElements, TrackedLearningCategory learningCategory)
    : WordListActivityData(learningElements)
{
    public TrackedLearningCategory LearningCategory { get; set; } = learningCategory;

    public LearningCategory QuestionType { get; set; } =
        learningCategory == TrackedLearningCategory.ListenUnderstandWord ? Activities.LearningCategory.Speech : Activities.LearningCategory.Reading;

    public LearningCategory AnswerType { get; set; } = Activities.LearningCategory.Image;
}
