using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Names the collection in which documents of a type are stored.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DocumentCollectionAttribute(string collectionName) : Attribute
{
    public string CollectionName { get; } = collectionName;
}
