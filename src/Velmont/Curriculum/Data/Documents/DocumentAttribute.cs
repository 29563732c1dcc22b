using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Tells how documents of a type are handled. Apart from <see cref="DocumentInfoTag.SupportsEmbedded"/>, the tags are for authoring tools.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false, AllowMultiple = true)]
public sealed class DocumentAttribute(DocumentInfoTag tag) : Attribute
{
    public DocumentInfoTag Tag { get; } = tag;
}
