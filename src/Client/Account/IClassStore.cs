using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>One class of a teacher, with its pupils and the lessons that it was taught.</summary>
public interface IClassStore
{
    Class Class { get; }

    IEnumerable<Student> Enrollment { get; }

    /// <summary>The newest first; what was taught in this run stands at the end.</summary>
    IEnumerable<HistoricalLesson> RecentHistory { get; }

    /// <summary>A routine that loads the pupils and the newest lessons. Older ones go on arriving afterwards.</summary>
    IEnumerator Initialise();

    /// <summary>A routine that lets the class follow another course.</summary>
    IEnumerator UpdateCourse(Guid courseId);

    /// <summary>A routine that keeps a taught lesson.</summary>
    IEnumerator PostHistory(HistoricalLessonComplex historyEntry);

    /// <summary>Loads one lesson with all that belongs to it. Offline there is none: the future ends without a value.</summary>
    Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId);
}
