using System.Linq;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Utility;

namespace Client.TeacherPlatform.Lessons;

/// <summary>Finds the level that contains a lesson.</summary>
public static class LessonExtensions
{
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
            : currentLevel.CurriculumSubLevels.Find(level => level.GetAllLessons().Any(lesson => lesson.GetId() == id));
    }
}
