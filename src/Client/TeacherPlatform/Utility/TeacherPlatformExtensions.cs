using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform.Levels;

namespace Client.TeacherPlatform.Utility;

/// <summary>Extension methods that collect the lessons of courses and levels.</summary>
public static class TeacherPlatformExtensions
{
    public static List<ClassroomLesson> GetAllLessons(this CurriculumCourse course) => [.. course.Levels.SelectMany(GetAllLessons)];

    /// <summary>Returns all lessons, starting with those of the sub-levels.</summary>
    public static IEnumerable<ClassroomLesson> GetAllLessons(this Level level) =>
        level.CurriculumSubLevels.SelectMany(GetAllLessons).Concat(level.Lessons);
}
