using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace WrenfoldTools.Bench;

/// <summary>A class with a long history of lessons that belong to none of the present courses.</summary>
internal sealed class TaughtClass(int lessons) : IClassStore
{
    private readonly HistoricalLesson[] _history =
        [
            .. Enumerable.Range(0, lessons)
                .Select(static day => new HistoricalLesson { LessonId = Guid.NewGuid(), Scheduled = true, StartedAt = DateTime.UnixEpoch.AddDays(day) })
        ];

    public Class Class { get; } = new();

    public IEnumerable<Student> Enrollment => [];

    public IEnumerable<HistoricalLesson> RecentHistory => _history;

    public IEnumerator Initialise() => Array.Empty<object>().GetEnumerator();

    public Transient Load() => Transient.DeletedTransient();

    public IEnumerator UpdateCourse(Guid courseId, Action? refused) => Initialise();

    public IEnumerator PostHistory(HistoricalLessonComplex historyEntry, Action? refused) => Initialise();

    public Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId) => new();
}
