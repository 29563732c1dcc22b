using System;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>The author must fill this member.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class RequiredAttribute : Attribute;
