using System.Collections.Generic;
using GameWorld.Learning.Core;

namespace Client.Activities.Firework;

/// <summary>The words from which a firework show takes one for each round. There can be more words than rounds.</summary>
public sealed class FireworkActivityData(TrackedLearningCategory learningCategory, List<LearningElement> learningElements)
    : WordListActivityData(learningElements)
{
    public TrackedLearningCategory LearningCategory { get; } = learningCategory;

    /// <summary>Whether chosen words and finished sentences are read aloud.</summary>
    public bool ProvideAuralHelp => LearningCategory == TrackedLearningCategory.ListenUnderstandWord;
}
