using System;
using System.Linq;
using Client.TeacherPlatform.Levels;

namespace Client.TeacherPlatform.Lessons;

/// <summary>A lesson and the date it is scheduled for.</summary>
public sealed class ScheduledLesson(ClassroomLesson lesson, DateTime lessonDate, Level level)
{
    public ClassroomLesson Lesson { get; set; } = lesson;

    public DateTime LessonDate { get; set; } = lessonDate;

    /// <summary>The top level that contains the lesson. Not used at present.</summary>
    public Level Level { get; set; } = level;

    /// <summary>The name of the lowest level that contains the lesson, or else the part of the lesson's title before the hyphen.</summary>
    public string LevelName => string.IsNullOrEmpty(Lesson.ParentCurriculumName) ? LevelNameIn(Lesson.FullDisplayName) : Lesson.ParentCurriculumName;

    /// <summary>Returns the part of a lesson's title before the hyphen, which is the name of its level.</summary>
    public static string LevelNameIn(string? fullTitle) => (fullTitle ?? "").Split('-')[0].Trim();

    public bool IsComplete() => LessonScheduler.History.Any(taught => taught.Scheduled && taught.LessonId == Lesson.Guid);

    /// <summary>Not used at present.</summary>
    public string ToFormattedString() => $"Lesson Title: {Lesson.DisplayName} - Lesson Guid:{Lesson.Guid} Lesson Date:{LessonDate}";
}
