using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Names the collection in which documents of a type are stored. Nothing reads it at present.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DocumentCollectionAttribute(string collectionName) : Attribute
{
    public string CollectionName { get; } = collectionName;
}
