using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Names one document of the curriculum. Any text will do; a new one is a random GUID.</summary>
public readonly struct DocumentID : IEquatable<DocumentID>
{
    private readonly string? _id;

    public DocumentID() => _id = Guid.NewGuid().ToString();

    private DocumentID(string? id) => _id = id;

    public static implicit operator DocumentID(string? id) => new(id);

    public static bool operator ==(DocumentID left, DocumentID right) => left.Equals(right);

    public static bool operator !=(DocumentID left, DocumentID right) => !left.Equals(right);

    public bool Equals(DocumentID other) => string.Equals(_id, other._id, StringComparison.Ordinal);

    public override bool Equals(object? other) => other is DocumentID id && Equals(id);

    public override int GetHashCode() => _id?.GetHashCode(StringComparison.Ordinal) ?? 0;

    public override string? ToString() => _id;
}
