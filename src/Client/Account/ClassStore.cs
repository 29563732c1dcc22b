using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a class's pupils and lesson history from the backend, and saves taught lessons and changes of the course there.</summary>
public sealed class ClassStore : IClassStore
{
    private readonly Outbox _outbox;
    private readonly List<Student> _enrollment = [];
    private readonly List<HistoricalLesson> _historyQueue = [];
    private Coroutine? _loading;
    private Coroutine? _historyFetchCoro;

    /// <summary>The last course that the backend is known to have accepted.</summary>
    private Guid? _savedCourseId;

    internal ClassStore(Outbox outbox, Class @class)
    {
        _outbox = outbox;
        Class = @class;
        _savedCourseId = @class.CourseId;
    }

    public Class Class { get; }

    public IEnumerable<Student> Enrollment => _enrollment;

    // A lesson that is saved while the pages load can arrive twice.
    public IEnumerable<HistoricalLesson> RecentHistory =>
        [.. _historyQueue.DistinctBy(static lesson => lesson.Id), .. _outbox.Unsent<HistoricalLesson>(HistoryUrl)];

    /// <summary>Whether some pupils or lessons failed to load, so that the class must be loaded again.</summary>
    internal bool HasFailed { get; private set; }

    private string Url => UrlOf(Class);

    private string HistoryUrl => Url + "/History";

    public IEnumerator Initialise()
    {
        _historyFetchCoro?.Delete();
        _enrollment.Clear();
        _historyQueue.Clear();
        HasFailed = false;
        _outbox.WhenAccepted<HistoricalLesson>(HistoryUrl, _historyQueue.Add);
        var reply = PagedList.Page<HistoricalLesson>(_outbox.Client, HistoryUrl, 0, "StartedAt", SortType.Descending);
        yield return reply;
        HasFailed = !reply.HasPage(out var lessons, out var pageCount);
        AddHistory(lessons);
        // A history of one page also causes this request, which then returns no lessons.
        if (!HasFailed && pageCount >= 1)
            _historyFetchCoro = _outbox.NewCoroutine(FetchHistoryInBackground);
        yield return PagedList.Load<Student>(_outbox.Client, Url + "/Enrollment", "FullName", SortType.Ascending, _enrollment.AddRange, failed: NoteFailure);
    }

    public Transient Load()
    {
        if (_loading == null || (_loading.IsDeleted && HasFailed))
            _loading = _outbox.NewCoroutine(Initialise);
        return _loading;
    }

    public IEnumerator UpdateCourse(Guid courseId, Action? refused)
    {
        Class.CourseId = courseId;
        var reply = _outbox.Post<Class>(Url, Class, key: "");
        yield return reply;
        // There is no answer if a newer choice has replaced this one, or if the user has signed out.
        if (!reply.Available)
            yield break;
        if (reply.Value.Success)
        {
            _savedCourseId = courseId;
            yield break;
        }

        Class.CourseId = _savedCourseId;
        refused?.Invoke();
    }

    public IEnumerator PostHistory(HistoricalLessonComplex historyEntry, Action? refused)
    {
        var reply = _outbox.Post<HistoricalLesson>(HistoryUrl, historyEntry, key: null);
        yield return reply;
        if (reply.Succeeded(out var lesson))
            _historyQueue.Add(lesson);
        else if (reply.Available)
            refused?.Invoke();
    }

    public Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId) =>
        _outbox.Client.Get<HistoricalLessonComplex>($"{HistoryUrl}/{historyId}").AsFuture();

    internal static string UrlOf(Class @class) => $"classes/{@class.Id}";

    private IEnumerator FetchHistoryInBackground() =>
        PagedList.Load<HistoricalLesson>(_outbox.Client, HistoryUrl, "StartedAt", SortType.Descending, AddHistory, first: 1, NoteFailure);

    private void NoteFailure() => HasFailed = true;

    private void AddHistory(HistoricalLesson[] lessons) => _historyQueue.AddRange(lessons.OrderByDescending(static lesson => lesson.StartedAt));
}
