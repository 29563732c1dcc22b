using System;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Identifies a curriculum document. Any text is valid; new ids are random GUIDs.</summary>
[JsonConverter(typeof(DocumentIDConverter))]
public readonly struct DocumentID : IEquatable<DocumentID>
{
    private readonly string? _id;

    /// <summary>Creates a random id.</summary>
    /// <remarks>Each document that is read begins with one, so it must not cost a system call, as <see cref="Guid.NewGuid"/> does.</remarks>
    public DocumentID()
    {
        Span<byte> bytes = stackalloc byte[16];
        Random.Shared.NextBytes(bytes);
        _id = new Guid(bytes).ToString();
    }

    private DocumentID(string? id) => _id = id;

    public static implicit operator DocumentID(string? id) => new(id);

    [Obsolete("this isn't something we should be doing")]
    public static implicit operator DocumentID(Guid id) => new(id.ToString());

    public static bool operator ==(DocumentID left, DocumentID right) => left.Equals(right);

    public static bool operator !=(DocumentID left, DocumentID right) => !left.Equals(right);

    public static bool operator ==(DocumentID left, Guid right) => left._id == right.ToString();

    public static bool operator !=(DocumentID left, Guid right) => !(left == right);

    /// <summary>Not used at present.</summary>
    [Obsolete("this is unsafe - there's no guarantee an id is a guid")]
    public Guid ToGuid() => Guid.Parse(_id!);

    public bool Equals(DocumentID other) => string.Equals(_id, other._id, StringComparison.Ordinal);

    public override bool Equals(object? other) => other is DocumentID id && Equals(id);

    public override int GetHashCode() => _id?.GetHashCode(StringComparison.Ordinal) ?? 0;

    public override string? ToString() => _id;
}
