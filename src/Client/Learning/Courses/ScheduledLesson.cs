using System;
using System.Linq;
using Client.TeacherPlatform.Levels;

namespace Client.TeacherPlatform.Lessons;

/// <summary>A lesson and the date it is scheduled for.</summary>
public sealed class ScheduledLesson(ClassroomLesson lesson, DateTime lessonDate, Level level)
{
    public ClassroomLesson Lesson { get; set; } = lesson;

    public DateTime LessonDate { get; set; } = lessonDate;

    public Level Level { get; set; } = level;

    /// <summary>The level's name, or else the part of the lesson's title before the hyphen.</summary>
    public string LevelName
    {
        get
        {
            if (!string.IsNullOrEmpty(Lesson.ParentCurriculumName))
                return Lesson.ParentCurriculumName;
            if (string.IsNullOrWhiteSpace(Lesson.FullDisplayName))
                return "";
            return Lesson.FullDisplayName.Split('-') is [var name, _, ..] ? name.Trim() : Lesson.FullDisplayName;
        }
    }

    public bool IsComplete() => LessonScheduler.History.Any(taught => taught.Scheduled && taught.LessonId == Lesson.Guid);

    /// <summary>Not used at present.</summary>
    public string ToFormattedString() => $"Lesson Title: {Lesson.DisplayName} - Lesson Guid:{Lesson.Guid} Lesson Date:{LessonDate}";
}
