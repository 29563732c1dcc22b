using GameWorld.Learning.Core;

namespace Client.Learning;

/// <summary>How often a child was right about one word in one way, in one session.</summary>
public sealed class LearningElementResult(LearningElement learningElement, int result)
{
    public LearningElement LearningElement { get; set; } = learningElement;

    public int Result { get; set; } = result;

    public override string ToString() => $"{LearningElement} | Result: {Result}";
}
