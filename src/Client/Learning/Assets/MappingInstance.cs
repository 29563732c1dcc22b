using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The loaded pictures and sounds of one document. They belong to the scope that asked for them.</summary>
public abstract class MappingInstance(DocumentID documentID)
{
    public DocumentID DocumentID { get; set; } = documentID;
}
