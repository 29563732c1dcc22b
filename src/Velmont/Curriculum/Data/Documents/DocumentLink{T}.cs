using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>A link to a document of a specific type.</summary>
/// <remarks>
/// On such a link, <c>==</c> and <c>Equals(object)</c> also compare the document type, but <c>Equals(DocumentLink)</c> compares only the ids.
/// </remarks>
public sealed class DocumentLink<T> : DocumentLink, IEquatable<DocumentLink<T>>
{
    public DocumentLink()
    {
    }

    public DocumentLink(ICurriculumDocument document, DocumentLinkCollection collection)
        : base(document, collection)
    {
    }

    public DocumentLink(DocumentID id, DocumentLinkCollection collection)
        : base(id, collection)
    {
    }

    public DocumentLink(string? id)
        : base(id)
    {
    }

    public static bool operator ==(DocumentLink<T>? left, DocumentLink<T>? right) => (DocumentLink?)left == right;

    public static bool operator !=(DocumentLink<T>? left, DocumentLink<T>? right) => !(left == right);

    public new T? Get()
    {
        var collection = LogIfMissing(DocumentLinkCollection);
        return collection == null ? default : collection.Get<T>(ID);
    }

    public TObject? GetObject<TObject>()
    {
        var collection = LogIfMissing(ObjectDictionary);
        return collection == null ? default : collection.Get<TObject>(ID);
    }

    public bool Equals(DocumentLink<T>? other) => other is not null && (ReferenceEquals(this, other) || ID == other.ID);

    public override bool Equals(object? other) => other is DocumentLink<T> link && Equals(link);

    public override int GetHashCode() => base.GetHashCode();
}
