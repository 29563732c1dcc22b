using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Receives the result of each answer in an activity.</summary>
public interface ILearningElementTracker
{
    void RegisterResult(DocumentID curriculumObjectID, LearningCategory learningCategory, bool success);
}
