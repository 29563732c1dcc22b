using System;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>A lesson that a class has been taught.</summary>
public class HistoricalLesson
{
    public Guid Id { get; set; }

    public Guid? LessonId { get; set; }

    public string? LessonName { get; set; }

    public DateTime? StartedAt { get; set; }

    public Guid? TeacherId { get; set; }

    public string? Teacher { get; set; }

    /// <summary>The time spent, in seconds.</summary>
    public int TimeSpent { get; set; }

    /// <summary>Whether the lesson was one of the next on the class's schedule when it was taught.</summary>
    public bool Scheduled { get; set; }

    /// <summary>For the backend only; the program never changes it.</summary>
    public Guid? CourseId { get; set; }

    /// <summary>For the backend only; the program never changes it.</summary>
    public int LessonIndex { get; set; }
}
