using System.Collections.Generic;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Levels;

namespace Client.TeacherPlatform.Utility;

/// <summary>Extension methods that collect the lessons of courses and levels.</summary>
public static class TeacherPlatformExtensions
{
    public static List<ClassroomLesson> GetAllLessons(this CurriculumCourse course) => LessonExtensions.GetAllLessons(course);

    /// <inheritdoc cref="LessonExtensions.GetAllLessons(Level)"/>
    public static IEnumerable<ClassroomLesson> GetAllLessons(this Level level) => LessonExtensions.GetAllLessons(level);
}
