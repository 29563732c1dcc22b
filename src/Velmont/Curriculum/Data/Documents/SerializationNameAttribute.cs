using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Sets a document type's name in JSON and in the authoring folders.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SerializationNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
