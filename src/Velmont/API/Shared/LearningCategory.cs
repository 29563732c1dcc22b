namespace Velmont.Wrenfold.Shared.Learning;

/// <summary>The skills in which a word is learnt, such as understanding it by ear or in writing.</summary>
public enum LearningCategory
{
    ReadUnderstandWord = 0,
    ListenUnderstandWord = 1,
}
