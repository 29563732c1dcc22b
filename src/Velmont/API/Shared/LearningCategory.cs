namespace Velmont.Wrenfold.Shared.Learning;

/// <summary>The ways in which a word can be known.</summary>
public enum LearningCategory
{
    ReadUnderstandWord = 0,
    ListenUnderstandWord = 1,
}
