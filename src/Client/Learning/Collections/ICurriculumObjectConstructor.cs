using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform;

/// <summary>Creates the run-time object for one type of document.</summary>
public interface ICurriculumObjectConstructor
{
    /// <returns>An initialiser to run once all other objects have been created.</returns>
    IDelayedInitializer Create(ICurriculumDocument document, DocumentLinkCollection curriculumObjects);
}
