using System.Collections.Generic;
using GameWorld.Learning.Core;
using Tech.General;

namespace Client.Activities.Drawing;

/// <summary>The words that the classmates paint, and whether their titles are read or only heard.</summary>
public sealed class DrawingActivityData(TrackedLearningCategory learningCategory, List<LearningElement> learningElements)
    : WordListActivityData(learningElements)
{
    public TrackedLearningCategory LearningCategory { get; } = learningCategory;

    public DrawingActivity.Mode GameMode { get; } =
        learningCategory == TrackedLearningCategory.ListenUnderstandWord ? DrawingActivity.Mode.Listen : DrawingActivity.Mode.Read;

    /// <summary>The key of the background that all paintings of one game share.</summary>
    public object BackgroundImageKey { get; } = Rand.RandomEnumVal<Assets.Activities.Drawing.Backgrounds>();
}
