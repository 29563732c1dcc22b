using Velmont.Curriculum.Data.Documents;

namespace GameWorld.Learning.Core;

/// <summary>Reports which words the player has mastered.</summary>
public interface ILearningElementChecker
{
    /// <summary>Whether the word is mastered in every category.</summary>
    bool ElementIsMastered(DocumentID id);
}
