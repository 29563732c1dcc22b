using Velmont.Wrenfold.Shared.Course;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared.Course;

/// <summary>An activity of a lesson, with its subject. Not read by the program.</summary>
public sealed class LessonEntry
{
    public SubjectInfo? Subject { get; set; }

    public ActivityInfo? Activity { get; set; }
}
