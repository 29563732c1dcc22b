using System;
using System.Collections.Generic;
using GameWorld.Learning.Core;

namespace Client.Activities.MushroomCollector;

/// <summary>The words of one mushroom game, and the forms in which they are asked and answered.</summary>
public sealed class MushroomActivityData(TrackedLearningCategory learningCategory, List<LearningElement> learningElements)
    : WordListActivityData(learningElements)
{
    /// <summary>The category under which the results are recorded.</summary>
    public TrackedLearningCategory LearningCategory { get; } = learningCategory;

    /// <summary>The form in which the signs of the beds show words.</summary>
    public LearningCategory AnswerCategory { get; } = Activities.LearningCategory.Image;

    /// <summary>The form in which the squirrel asks for a word.</summary>
    public LearningCategory QuestionCategory { get; } = learningCategory switch
    {
        TrackedLearningCategory.ReadUnderstandWord => Activities.LearningCategory.Reading,
        TrackedLearningCategory.ListenUnderstandWord => Activities.LearningCategory.Speech,
        _ => throw new NotImplementedException("LearningCategory=" + learningCategory),
    };
}
