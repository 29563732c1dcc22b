using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Lessons;

/// <summary>All documents of a build. Unless an id is fixed, it is derived from a key, so that titles and the order of documents can change.</summary>
internal sealed class DocumentCatalog
{
    private readonly Dictionary<string, ICurriculumDocument> _byKey = new(StringComparer.Ordinal);

    private readonly Dictionary<DocumentID, ICurriculumDocument> _byId = [];

    public IEnumerable<ICurriculumDocument> All => _byKey.Values;

    /// <summary>Adds a document, or returns the one that has been added with the same type and key.</summary>
    /// <param name="key">The document's unique name among those of its type.</param>
    /// <param name="create">Creates the document.</param>
    /// <param name="id">The document's id if it is fixed; null to derive it from the key.</param>
    public DocumentLink<T> Add<T>(string key, Func<T> create, string? id = null)
        where T : ICurriculumDocument
    {
        key = $"{typeof(T).Name}/{key}";
        if (!_byKey.TryGetValue(key, out var document))
        {
            document = create();
            document.ID = id ?? NameGuid.From("curriculum/" + key).ToString();
            _byKey.Add(key, document);
            _byId.Add(document.ID, document);
        }

        return new DocumentLink<T>(document.ID.ToString());
    }

    /// <summary>A link to a document that has been added before.</summary>
    public DocumentLink<T> Find<T>(string key)
        where T : ICurriculumDocument => new(_byKey[$"{typeof(T).Name}/{key}"].ID.ToString());

    public string? NameOf(DocumentLink link) => Get(link).Name;

    public ICurriculumDocument Get(DocumentLink link) => _byId[link.ID];

    public IEnumerable<ICurriculumDocument> Of(IReadOnlyCollection<string> types) => All.Where(document => types.Contains(document.GetType().Name));
}
