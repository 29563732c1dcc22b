using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform.Levels;

namespace Client.TeacherPlatform.Lessons;

/// <summary>Finds the lessons of courses and levels, and the level that contains a lesson.</summary>
public static class LessonExtensions
{
    public static List<ClassroomLesson> GetAllLessons(CurriculumCourse course) => [.. course.Levels.SelectMany(GetAllLessons)];

    /// <summary>Returns all lessons, starting with those of the sub-levels.</summary>
    public static IEnumerable<ClassroomLesson> GetAllLessons(Level level) =>
        level.CurriculumSubLevels.SelectMany(GetAllLessons).Concat(level.Lessons);

    /// <summary>Returns the top level if it lists the lesson itself, or else its direct sub-level that contains the lesson.</summary>
    /// <returns>The level, or null if no course has the lesson.</returns>
    public static Level? GetLevelFromLesson(this CurriculumLesson lesson) =>
        CollectionManager.CourseCollection.SelectMany(static course => course.Levels)
            .Select(level => FindMatchedLevel(level, lesson))
            .FirstOrDefault(static level => level != null);

    public static Level? FindMatchedLevel(Level currentLevel, CurriculumLesson lessonToMatch)
    {
        var id = lessonToMatch.ID.ToString();
        return currentLevel.Lessons.Exists(lesson => lesson.GetId() == id)
            ? currentLevel
            : currentLevel.CurriculumSubLevels.Find(level => GetAllLessons(level).Any(lesson => lesson.GetId() == id));
    }
}
