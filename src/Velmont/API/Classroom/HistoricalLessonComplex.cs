using System.Collections.Generic;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>A taught lesson with its roll call and activities.</summary>
public sealed class HistoricalLessonComplex : HistoricalLesson
{
    public List<RollCallRecord>? Roll { get; set; }

    public List<HistoricalActivity>? Activities { get; set; }

    /// <summary>For the backend only; the program never changes it.</summary>
    public bool CompleteLearningJourney { get; set; } = true;
}
