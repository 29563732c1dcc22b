using System.Collections.Generic;
using GameWorld.Learning.Core;

namespace Client.Activities.Firework;

/// <summary>The words of a firework show, one for each round.</summary>
public sealed class FireworkActivityData(TrackedLearningCategory learningCategory, List<LearningElement> learningElements)
    : WordListActivityData(learningElements)
{
    public TrackedLearningCategory LearningCategory { get; } = learningCategory;

    /// <summary>Whether chosen words and finished sentences are read aloud.</summary>
    public bool ProvideAuralHelp => LearningCategory == TrackedLearningCategory.ListenUnderstandWord;
}
