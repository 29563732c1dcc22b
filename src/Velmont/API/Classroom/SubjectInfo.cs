using System;
using System.Collections.Generic;

namespace Velmont.Wrenfold.Shared.Course;

/// <summary>What an activity is about.</summary>
public sealed class SubjectInfo
{
    public Guid Id { get; set; }

    public string? Name { get; set; }

    public string? Description { get; set; }

    public List<string>? Words { get; set; }

    public List<string>? GrammaticalStructures { get; set; }
}
