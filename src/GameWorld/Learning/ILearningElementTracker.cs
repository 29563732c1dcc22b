using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Receives the results that an activity counts towards the child's knowledge of each word.</summary>
public interface ILearningElementTracker
{
    void RegisterResult(DocumentID curriculumObjectID, LearningCategory learningCategory, bool success);
}
