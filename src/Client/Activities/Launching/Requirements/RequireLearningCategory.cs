using System.Collections.Generic;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Names the learning categories that the activity can practise.</summary>
public sealed class RequireLearningCategory(params TrackedLearningCategory[] learningCategories) : ActivityRequirement
{
    /// <summary>Not used at present.</summary>
    public RequireLearningCategory(List<TrackedLearningCategory> learningCategories) : this(learningCategories.ToArray())
    {
    }

    public TrackedLearningCategory[] LearningCategories { get; } = learningCategories;
}
