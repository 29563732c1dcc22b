using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The loaded images and sounds of one document, owned by the scope that requested them, if any.</summary>
public abstract class MappingInstance(DocumentID documentID)
{
    public DocumentID DocumentID { get; set; } = documentID;
}
