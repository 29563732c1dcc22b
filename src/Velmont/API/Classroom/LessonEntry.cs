using Velmont.Wrenfold.Shared.Course;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared.Course;

/// <summary>An activity of a lesson, with its subject. Not used at present.</summary>
public sealed class LessonEntry
{
    public SubjectInfo? Subject { get; set; }

    public ActivityInfo? Activity { get; set; }
}
