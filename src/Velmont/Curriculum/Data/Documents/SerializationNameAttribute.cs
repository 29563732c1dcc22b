using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>What a type of document is called in JSON and in the folders of its authors.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SerializationNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
