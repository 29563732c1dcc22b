/*
 * Builds the word list for activities of this kind: CreateActivityData passes what WordsOf selects
 * from the learning elements to a new WordListActivityData.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Entities.ActivityLauncher;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>The base configuration of activities that are played with a list of words.</summary>
public abstract class WordListActivityConfiguration : ActivityConfiguration
{
    public override Type ActivityDataType => typeof(WordListActivityData);

    public override ActivityData CreateActivityData(TrackedLearningCategory learningCategory, List<LearningElement>? learningElements) =>
        new WordListActivityData(WordsOf(learningCategory, learningElements), null);

    /// <summary>
    /// Null elements give an empty list. A matching element whose object is not a CurriculumWord
    /// stays as a null entry, so callers must expect nulls.
    /// </summary>
    internal static List<CurriculumWord?> WordsOf(TrackedLearningCategory category, List<LearningElement>? elements) =>
        [.. (elements ?? []).Where(element => element.Category == category).Select(static element => element.CurriculumObject as CurriculumWord)];
}
