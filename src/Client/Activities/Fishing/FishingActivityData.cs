using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Fishing;

/// <summary>The words of a game of fishing, and whether the pelicans say or show them.</summary>
public sealed class FishingActivityData(List<LearningElement> learningElements, TrackedLearningCategory learningCategory)
    : WordListActivityData([.. learningElements.Select(static element => element.CurriculumObject as CurriculumWord)], null)
{
    public TrackedLearningCategory LearningCategory { get; set; } = learningCategory;

    public ContentKind QuestionType { get; set; } = learningCategory == TrackedLearningCategory.ListenUnderstandWord ? ContentKind.Speech : ContentKind.Reading;

    public ContentKind AnswerType { get; set; } = ContentKind.Image;
}
