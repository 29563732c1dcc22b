using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>The content of documents as text, without what names them. Later changes of a document aren't seen.</summary>
public sealed class NoIdJsonCollection
{
    public Dictionary<DocumentID, string> DocumentBreakdown { get; } = [];

    public string GetOrConvertToJson(ICurriculumDocument document)
    {
        if (DocumentBreakdown.TryGetValue(document.ID, out var json))
            return json;
        var copy = (ICurriculumDocument)document.Clone();
        copy.ID = null;
        copy.Name = null;
        copy.Tags = null;
        return DocumentBreakdown[document.ID] = CurriculumDocumentLoader.SerializeDocument(copy);
    }

    /// <summary>Whether both say the same, whatever they are called.</summary>
    public bool IsMatching(ICurriculumDocument doc1, ICurriculumDocument doc2) =>
        doc1.GetType() == doc2.GetType() && GetOrConvertToJson(doc1) == GetOrConvertToJson(doc2);
}
