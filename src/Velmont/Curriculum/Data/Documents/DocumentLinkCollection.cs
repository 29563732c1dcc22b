using System;
using System.Collections;
using System.Collections.Generic;
using Tech.General;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>A registry of documents by id. A later entry replaces an earlier one with the same id.</summary>
public sealed class DocumentLinkCollection(string id) : IEnumerable<ICurriculumDocument>
{
    // Ordered, because documents are enumerated in the order of registration. A replaced entry keeps its position.
    private readonly OrderedDictionary<DocumentID, ICurriculumDocument> _index = [];

    /// <summary>Raised when a document with a new id is registered. Not used at present.</summary>
    public event Action<ICurriculumDocument>? DocumentRegistered;

    /// <summary>The registry's name in the log.</summary>
    public string ID { get; } = id;

    /// <summary>The tags of every document that has been registered. Not used at present.</summary>
    public TagCollection Tags { get; } = new();

    public void Register(ICurriculumDocument document)
    {
        var isNew = !_index.ContainsKey(document.ID);
        _index[document.ID] = document;
        if (document.Tags != null)
            Tags.AddRange(document.Tags);
        if (isNew)
            DocumentRegistered?.Invoke(document);
    }

    public bool Contains(DocumentID id) => !string.IsNullOrEmpty(id.ToString()) && _index.ContainsKey(id);

    /// <summary>Not used at present.</summary>
    public bool Contains(ICurriculumDocument document) => Contains(document.ID);

    public ICurriculumDocument? Get(DocumentID id)
    {
        if (_index.TryGetValue(id, out var document))
            return document;
        Log.Error($"{ID} [LinkCollection] document id not known: {id}");
        return null;
    }

    public T? Get<T>(DocumentID id) => Get(id) is T document ? document : default;

    /// <summary>Returns a document, or null if it is missing or has another type.</summary>
    public T? Find<T>(DocumentID id) where T : class => _index.GetValueOrDefault(id) as T;

    public bool TryGet(DocumentID id, out ICurriculumDocument? curriculumDocument) => _index.TryGetValue(id, out curriculumDocument);

    /// <summary>Not used at present.</summary>
    public void Remove(ICurriculumDocument document)
    {
        Assert.True(Contains(document), "Tried removing document {0} when it doesn't exist in the collection", document.Name);
        _index.Remove(document.ID);
    }

    /// <summary>Not used at present.</summary>
    public int Count() => _index.Count;

    public void Clear() => _index.Clear();

    /// <summary>Not used at present.</summary>
    public DocumentLink CreateLink(DocumentID id) => new(id, this);

    /// <summary>Not used at present.</summary>
    public DocumentLink<T> CreateLink<T>(DocumentID id) => new(id, this);

    public IEnumerator<ICurriculumDocument> GetEnumerator() => _index.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
