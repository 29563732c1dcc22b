using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Marks a class whose objects are reloaded from their documents when the teaching culture changes.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class RequiresReloadAttribute(Type documentType) : Attribute
{
    public Type DocumentType { get; } = documentType;
}
