using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Marks a member of a curriculum document that must not be null or empty.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class RequiredAttribute : Attribute;
