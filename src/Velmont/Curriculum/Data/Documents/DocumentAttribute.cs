using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Describes a document type's purpose. The program reads only <see cref="DocumentInfoTag.SupportsEmbedded"/>.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false, AllowMultiple = true)]
public sealed class DocumentAttribute(DocumentInfoTag tag) : Attribute
{
    public DocumentInfoTag Tag { get; } = tag;
}
