namespace Velmont.Wrenfold.Shared.Learning;

/// <summary>The skills in which a word is learnt: understanding it in writing, and understanding it by ear.</summary>
public enum LearningCategory
{
    ReadUnderstandWord = 0,
    ListenUnderstandWord = 1,
}
