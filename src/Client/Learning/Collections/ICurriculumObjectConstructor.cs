using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform;

/// <summary>Makes the object that stands for a document of one type.</summary>
public interface ICurriculumObjectConstructor
{
    /// <returns>What fills the object, once all others exist too.</returns>
    IDelayedInitializer Create(ICurriculumDocument document, DocumentLinkCollection curriculumObjects);
}
