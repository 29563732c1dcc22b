/*
 * Holds a document's id and looks the document up in a registry only when asked, so a link can
 * exist before its target is registered. Get searches DocumentLinkCollection and GetObject
 * searches ObjectDictionary, both by the same id. The constructors set at most the first registry,
 * so ObjectDictionary must be assigned before GetObject can find anything.
 */
using System;
using Newtonsoft.Json;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Refers to a document by id and resolves it on demand, so documents can be read in any order.</summary>
[JsonConverter(typeof(DocumentLinkConverter))]
public class DocumentLink : IDocumentLink, IEquatable<DocumentLink>, IEquatable<IDocumentLink>
{
    public DocumentLink()
    {
    }

    public DocumentLink(ICurriculumDocument document, DocumentLinkCollection collection)
        : this(document.ID, collection)
    {
    }

    public DocumentLink(DocumentID id, DocumentLinkCollection collection)
    {
        ID = id;
        DocumentLinkCollection = collection;
    }

    public DocumentLink(string? id) => ID = id;

    public virtual DocumentID ID { get; private set; }

    /// <summary>The registry in which <see cref="Get"/> finds the document.</summary>
    public DocumentLinkCollection? DocumentLinkCollection { get; set; }

    /// <summary>The registry in which <see cref="GetObject"/> finds the run-time object built from the document.</summary>
    public DocumentLinkCollection? ObjectDictionary { get; set; }

    /// <summary>
    /// The cast to object selects the virtual Equals(object), so the override of the left operand's
    /// run-time type decides. Without it the overload that compares only ids would be called.
    /// </summary>
    public static bool operator ==(DocumentLink? left, DocumentLink? right) =>
        ReferenceEquals(left, right) || (left is not null && right is not null && left.Equals((object)right));

    public static bool operator !=(DocumentLink? left, DocumentLink? right) => !(left == right);

    public virtual ICurriculumDocument? Get() => LogIfMissing(DocumentLinkCollection)?.Get(ID);

    public virtual CurriculumObject? GetObject() => LogIfMissing(ObjectDictionary)?.Get<CurriculumObject>(ID);

    public virtual void SetLink(DocumentID id) => ID = id;

    public virtual bool IsValid() => DocumentLinkCollection != null && DocumentLinkCollection.Contains(ID);

    /// <summary>
    /// IsValid is tested first because Get logs an error for an unknown id. An unresolved link
    /// therefore prints its bare id quietly.
    /// </summary>
    public override string? ToString() => IsValid() ? Get()!.ToString() : ID.ToString();

    public virtual bool Equals(DocumentLink? other) => other is not null && (ReferenceEquals(this, other) || ID == other.ID);

    public virtual bool Equals(IDocumentLink? other) => other is not null && (ReferenceEquals(this, other) || ID == other.ID);

    public override bool Equals(object? other) => other is DocumentLink link && Equals(link);

    /// <summary>
    /// The hash follows the id, so SetLink must not be called on a link that serves as a key in a
    /// dictionary or set.
    /// </summary>
    public override int GetHashCode() => ID.GetHashCode();

    /// <summary>
    /// Reports an unset registry, not an unknown id, which the registry's own Get logs. It returns
    /// its argument, so callers still have to handle null.
    /// </summary>
    protected DocumentLinkCollection? LogIfMissing(DocumentLinkCollection? collection)
    {
        if (collection == null)
            Log.Error($"The link to {ID} belongs to no registry");
        return collection;
    }
}
