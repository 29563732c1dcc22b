using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Stores a class's pupils and lesson history on the backend.</summary>
public sealed class ClassStore(SecuredHttpClient client, Class @class) : IClassStore
{
    private readonly List<Student> _enrollment = [];
    private readonly List<HistoricalLesson> _historyQueue = [];
    private Coroutine? _historyFetchCoro;

    public Class Class { get; } = @class;

    public IEnumerable<Student> Enrollment => _enrollment;

    public IEnumerable<HistoricalLesson> RecentHistory => _historyQueue.AsReadOnly();

    /// <summary>Whether loading failed, in which case the class only appears empty and must be loaded again.</summary>
    internal bool HasFailed { get; private set; }

    /// <summary>The number of taught lessons that could not be saved.</summary>
    internal int LostLessonCount { get; private set; }

    private string Url => $"classes/{Class.Id}";

    private string HistoryUrl => Url + "/History";

    public IEnumerator Initialise()
    {
        Close();
        _enrollment.Clear();
        _historyQueue.Clear();
        HasFailed = false;
        var reply = PagedList.Page<HistoricalLesson>(client, HistoryUrl, 0, "StartedAt", SortType.Descending);
        yield return reply;
        HasFailed = !reply.HasPage(out var lessons, out var pageCount);
        AddHistory(lessons);
        if (!HasFailed && pageCount >= 1)
            _historyFetchCoro = new Coroutine(FetchHistoryInBackground);
        yield return PagedList.Load<Student>(client, Url + "/Enrollment", "FullName", SortType.Ascending, _enrollment.AddRange, failed: NoteFailure);
    }

    public IEnumerator UpdateCourse(Guid courseId)
    {
        Class.CourseId = courseId;
        yield return client.Post<Class>(Url, Class).AsFuture();
    }

    public IEnumerator PostHistory(HistoricalLessonComplex historyEntry)
    {
        var reply = client.Post<HistoricalLesson>(HistoryUrl, historyEntry).AsFuture();
        yield return reply;
        if (reply.Succeeded(out var lesson))
            _historyQueue.Add(lesson);
        else
            LostLessonCount++;
    }

    public Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId) =>
        client.Get<HistoricalLessonComplex>($"{HistoryUrl}/{historyId}").AsFuture();

    /// <summary>Stops loading older lessons.</summary>
    internal void Close() => _historyFetchCoro?.Delete();

    private IEnumerator FetchHistoryInBackground() =>
        PagedList.Load<HistoricalLesson>(client, HistoryUrl, "StartedAt", SortType.Descending, AddHistory, first: 1, NoteFailure);

    private void NoteFailure() => HasFailed = true;

    private void AddHistory(HistoricalLesson[] lessons) => _historyQueue.AddRange(lessons.OrderByDescending(static lesson => lesson.StartedAt));
}
