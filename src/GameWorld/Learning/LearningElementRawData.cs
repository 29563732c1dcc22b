using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>How often a child was right about one word in one way.</summary>
public sealed class LearningElementRawData
{
    /// <summary>The document id of the word.</summary>
    public string? ID { get; set; }

    public LearningCategory LearningCategory { get; set; }

    public int Points { get; set; }
}
