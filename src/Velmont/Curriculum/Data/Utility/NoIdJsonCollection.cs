using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>A snapshot of documents as JSON without their ids, names and tags, for comparing their content. Not used at present.</summary>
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
        json = CurriculumDocumentLoader.SerializeDocument(copy);
        DocumentBreakdown[document.ID] = json;
        return json;
    }

    /// <summary>Whether two documents have the same content, ignoring their ids, names and tags.</summary>
    public bool IsMatching(ICurriculumDocument doc1, ICurriculumDocument doc2) =>
        doc1.GetType() == doc2.GetType() && GetOrConvertToJson(doc1) == GetOrConvertToJson(doc2);
}
