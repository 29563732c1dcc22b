using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Learning;

namespace GameWorld.Learning.Core;

/// <summary>Hears of each answer that an activity has judged.</summary>
public interface ILearningElementTracker
{
    void RegisterResult(DocumentID curriculumObjectID, LearningCategory learningCategory, bool success);
}
