using GameWorld.Learning.Core;

namespace Client.Learning;

/// <summary>The number of correct answers for one word and learning category in one session.</summary>
public sealed class LearningElementResult(LearningElement learningElement, int result)
{
    public LearningElement LearningElement { get; set; } = learningElement;

    public int Result { get; set; } = result;

    public override string ToString() => $"{LearningElement} | Result: {Result}";
}
