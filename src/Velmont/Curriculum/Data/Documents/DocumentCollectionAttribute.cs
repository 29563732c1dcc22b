using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>The collection in which documents of the type are stored.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DocumentCollectionAttribute(string collectionName) : Attribute
{
    public string CollectionName { get; } = collectionName;
}
