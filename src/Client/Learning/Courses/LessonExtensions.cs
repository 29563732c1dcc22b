using System.Linq;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Utility;

namespace Client.TeacherPlatform.Lessons;

/// <summary>Finds lessons in courses and levels.</summary>
public static class LessonExtensions
{
    /// <summary>Returns the top level that contains the lesson, or the sub-level directly below it. Null if no course has the lesson.</summary>
    public static Level? GetLevelFromLesson(this CurriculumLesson lesson) =>
        CollectionManager.CourseCollection.SelectMany(static course => course.Levels)
            .Select(level => FindMatchedLevel(level, lesson))
            .FirstOrDefault(static level => level != null);

    public static Level? FindMatchedLevel(Level currentLevel, CurriculumLesson lessonToMatch)
    {
        var id = lessonToMatch.ID.ToString();
        return currentLevel.Lessons.Exists(lesson => lesson.GetId() == id)
            ? currentLevel
            : currentLevel.CurriculumSubLevels.Find(level => level.GetAllLessons().Any(lesson => lesson.GetId() == id));
    }
}
