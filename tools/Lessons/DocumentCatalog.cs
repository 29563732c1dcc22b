using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Lessons;

/// <summary>All documents of a build. Each has its id from a key that never changes, not from a title or a place.</summary>
internal sealed class DocumentCatalog
{
    private readonly Dictionary<string, ICurriculumDocument> _byKey = new(StringComparer.Ordinal);

    public IEnumerable<ICurriculumDocument> All => _byKey.Values;

    public static string IdOf(string key) => NameGuid.From("curriculum/" + key).ToString();

    /// <summary>Adds a document, unless there is one with the key; then it is that one.</summary>
    /// <param name="key">Which one it is among those of its type.</param>
    /// <param name="make">Makes the document; an id that it states itself stays.</param>
    public DocumentLink<T> Add<T>(string key, Func<T> make, string? id = null)
        where T : ICurriculumDocument
    {
        key = $"{typeof(T).Name}/{key}";
        if (!_byKey.TryGetValue(key, out var document))
        {
            document = make();
            document.ID = id ?? IdOf(key);
            _byKey.Add(key, document);
        }

        return new DocumentLink<T>(document.ID.ToString());
    }

    /// <summary>The document of that key, which must have been added.</summary>
    public DocumentLink<T> Find<T>(string key)
        where T : ICurriculumDocument => new(_byKey[$"{typeof(T).Name}/{key}"].ID.ToString());

    public string? NameOf(DocumentLink link) => Get(link).Name;

    public ICurriculumDocument Get(DocumentLink link) => _byKey.Values.First(document => document.ID == link.ID);

    public IEnumerable<ICurriculumDocument> Of(IReadOnlyCollection<string> types) => All.Where(document => types.Contains(document.GetType().Name));
}
