/*
 * Gives a guest a class without a backend: loads end at once with nothing to show, and only the
 * chosen course is kept, in memory.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>The single class of a guest teacher, with no pupils and no history.</summary>
public sealed class ClassStoreOffline : IClassStore
{
    public Class Class { get; } = new() { Id = Guid.NewGuid(), Name = "My Class" };

    public IEnumerable<Student> Enrollment => [];

    public IEnumerable<HistoricalLesson> RecentHistory => [];

    public IEnumerator Initialise()
    {
        yield break;
    }

    public Transient Load() => Transient.DeletedTransient();

    public IEnumerator UpdateCourse(Guid courseId, Action? refused)
    {
        // Runs only once the routine is advanced, not when UpdateCourse is called. The refused
        // callback is never invoked, because no backend is asked.
        Class.CourseId = courseId;
        yield break;
    }

    public IEnumerator PostHistory(HistoricalLessonComplex historyEntry, Action? refused)
    {
        yield break;
    }

    public Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId)
    {
        var none = new Future<APIResultModel<HistoricalLessonComplex>>();
        // Ends the future without a value, so that a caller waiting for it can continue.
        none.Delete();
        return none;
    }
}
