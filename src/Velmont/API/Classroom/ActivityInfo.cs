using System;
using System.Collections.Generic;
using Velmont.Wrenfold.Shared.Classroom;

namespace Velmont.Wrenfold.Shared.Course;

/// <summary>The backend's short description of an activity. Not used at present.</summary>
public sealed class ActivityInfo
{
    public string? Name { get; set; }

    public TimeSpan Duration { get; set; }

    public List<AgeGroup>? AgeGroups;

    public List<ActivityTag>? Tags = [];
}
