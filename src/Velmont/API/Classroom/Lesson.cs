using System.Collections.Generic;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared.Course;

/// <summary>The backend's short description of a lesson. The program only sends it back unchanged, in <see cref="Class.NextScheduledLesson"/>.</summary>
public sealed class Lesson
{
    public string? Name { get; set; }

    public int Index { get; set; }

    public List<LessonEntry>? LessonEntries = [];
}
