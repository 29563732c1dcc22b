using Client.Activities;
using Client.TeacherPlatform;

namespace Client.Classroom.Curriculum;

/// <summary>An activity of a lesson with its data, if it needs any.</summary>
public sealed class CurriculumLessonEntry
{
    public ClassroomActivity ClassroomActivity { get; set; } = null!;

    public ActivityData? ActivityData { get; set; }
}
