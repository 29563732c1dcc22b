using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>Marks a member that the author must fill in.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class RequiredAttribute : Attribute;
