using System;
using System.Collections.Generic;
using Velmont.Wrenfold.Shared.Classroom;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>One class of a school.</summary>
public sealed class Class
{
    public Guid Id { get; set; }

    public string? Name { get; set; }

    public AgeGroup AgeGroup { get; set; }

    public PreferedDurationGroup Duration { get; set; }

    public List<DayOfWeek>? ClassDays { get; set; }

    /// <summary>The course that the class follows, if one is chosen.</summary>
    public Guid? CourseId { get; set; }

    /// <summary>The next lesson as the backend sees it. The program does not read it, but returns it when it posts the record.</summary>
    public Course.Lesson? NextScheduledLesson { get; set; }
}
