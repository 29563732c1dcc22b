using System;
using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.MushroomCollector;

/// <summary>The words of a run, and whether they are read or heard. The answers are always pictures.</summary>
public sealed class MushroomActivityData(TrackedLearningCategory learningCategory, List<LearningElement> learningElements)
    : WordListActivityData([.. learningElements.Select(static element => element.CurriculumObject as CurriculumWord)], null)
{
    public TrackedLearningCategory LearningCategory { get; } = learningCategory;

    /// <summary>Whether the squirrel only calls the word, and shows no sign.</summary>
    public bool IsSpoken { get; } = learningCategory switch
    {
        TrackedLearningCategory.ListenUnderstandWord => true,
        TrackedLearningCategory.ReadUnderstandWord => false,
        _ => throw new NotImplementedException("LearningCategory=" + learningCategory),
    };
}
