using System;
using System.Collections.Generic;

namespace Velmont.Wrenfold.Shared.Course;

/// <summary>The subject of an activity. The program only sends it back unchanged, as a part of <c>Class.NextScheduledLesson</c>.</summary>
public sealed class SubjectInfo
{
    public Guid Id { get; set; }

    public string? Name { get; set; }

    public string? Description { get; set; }

    public List<string>? Words { get; set; }

    public List<string>? GrammaticalStructures { get; set; }
}
