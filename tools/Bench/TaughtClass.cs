/*
 * Keeps a class and its history in memory and answers the other calls of IClassStore with empty
 * results, so callers can run without a service.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace WrenfoldTools.Bench;

/// <summary>A class without pupils that has been taught some lessons. Nothing about it is loaded or saved.</summary>
internal sealed class TaughtClass(params IEnumerable<HistoricalLesson> history) : IClassStore
{
    /// <summary>
    /// Copies the given lessons. RecentHistory returns this same list, so a lesson added here shows
    /// there too.
    /// </summary>
    public List<HistoricalLesson> History { get; } = [.. history];

    public Class Class { get; } = new();

    public IEnumerable<Student> Enrollment => [];

    public IEnumerable<HistoricalLesson> RecentHistory => History;

    /// <summary>
    /// An empty enumerator ends at its first MoveNext. UpdateCourse and PostHistory return it too,
    /// without calling refused.
    /// </summary>
    public IEnumerator Initialise() => Array.Empty<object>().GetEnumerator();

    public Transient Load() => Transient.DeletedTransient();

    public IEnumerator UpdateCourse(Guid courseId, Action? refused) => Initialise();

    public IEnumerator PostHistory(HistoricalLessonComplex historyEntry, Action? refused) => Initialise();

    public Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId) => new();
}
