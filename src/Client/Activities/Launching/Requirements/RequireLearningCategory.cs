using System.Collections.Generic;
using Velmont.Wrenfold.Shared.Learning;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Names the learning categories that the activity can practise.</summary>
public sealed class RequireLearningCategory(params LearningCategory[] learningCategories) : ActivityRequirement
{
    public RequireLearningCategory(List<LearningCategory> learningCategories) : this(learningCategories.ToArray())
    {
    }

    public LearningCategory[] LearningCategories { get; } = learningCategories;
}
