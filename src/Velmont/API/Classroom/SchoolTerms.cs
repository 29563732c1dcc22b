using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>One term of the school year.</summary>
public sealed class SchoolTerms
{
    public string? Name { get; set; }

    public DateTime Start { get; set; }

    public DateTime End { get; set; }
}
