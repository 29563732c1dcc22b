using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Provides the pupils and lesson history of one of a teacher's classes.</summary>
public interface IClassStore
{
    Class Class { get; }

    IEnumerable<Student> Enrollment { get; }

    /// <summary>Past lessons in no particular order, with those taught in this session.</summary>
    IEnumerable<HistoricalLesson> RecentHistory { get; }

    /// <summary>A routine that loads the pupils and the most recent lessons. Older lessons continue to load afterwards.</summary>
    IEnumerator Initialise();

    /// <summary>Runs <see cref="Initialise"/>, unless that is already in progress or has succeeded.</summary>
    /// <returns>A transient that ends when the class has loaded, or has failed to.</returns>
    Transient Load();

    /// <summary>A routine that assigns a different course to the class. It ends with the backend's answer, or when a newer choice replaces this one.</summary>
    /// <param name="refused">Called if the backend will never accept the course, so that the class has its previous one again.</param>
    IEnumerator UpdateCourse(Guid courseId, Action? refused = null);

    /// <summary>A routine that saves a taught lesson, and ends when the backend has answered. The lesson is in the history at once.</summary>
    /// <remarks>For a guest, it does nothing, and the history stays empty.</remarks>
    /// <param name="historyEntry">The lesson.</param>
    /// <param name="refused">Called if the backend will never accept the lesson.</param>
    IEnumerator PostHistory(HistoricalLessonComplex historyEntry, Action? refused = null);

    /// <summary>Loads one history entry in full. For a guest, the future ends without a value.</summary>
    Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId);
}
