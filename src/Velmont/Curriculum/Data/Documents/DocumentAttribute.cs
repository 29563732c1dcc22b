using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>What a type of document is for. Only <see cref="DocumentInfoTag.SupportsEmbedded"/> changes how it is written.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false, AllowMultiple = true)]
public sealed class DocumentAttribute(DocumentInfoTag tag) : Attribute
{
    public DocumentInfoTag Tag { get; } = tag;
}
