using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>The number of correct answers for one word in one learning category.</summary>
public sealed class LearningElementRawData
{
    /// <summary>The document id of the word.</summary>
    public string? ID { get; set; }

    public LearningCategory LearningCategory { get; set; }

    public int Points { get; set; }
}
