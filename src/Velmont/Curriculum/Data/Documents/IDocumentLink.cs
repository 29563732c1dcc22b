using Velmont.Curriculum.Data.Objects;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Refers to a document by its id.</summary>
public interface IDocumentLink
{
    DocumentID ID { get; }

    ICurriculumDocument? Get();

    /// <summary>Returns the run-time object built from the document. Not used at present.</summary>
    CurriculumObject? GetObject();

    void SetLink(DocumentID id);

    /// <summary>Whether the link can be resolved.</summary>
    bool IsValid();
}
