using System;
using System.Collections.Generic;
using System.Linq;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;
using Velmont.Wrenfold.Shared.Learning;

namespace Client.Activities.MushroomCollector;

/// <summary>The words of a run, and whether they are read or heard. The answers are always pictures.</summary>
public sealed class MushroomActivityData(LearningCategory learningCategory, List<LearningElement> learningElements)
    : WordListActivityData([.. learningElements.Select(static element => element.CurriculumObject as CurriculumWord)], null)
{
    public LearningCategory LearningCategory { get; } = learningCategory;

    /// <summary>Whether the squirrel only calls the word, and shows no sign.</summary>
    public bool IsSpoken { get; } = learningCategory switch
    {
        LearningCategory.ListenUnderstandWord => true,
        LearningCategory.ReadUnderstandWord => false,
        _ => throw new NotImplementedException("LearningCategory=" + learningCategory),
    };
}
