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

    /// <summary>The lessons that the backend has accepted in this session.</summary>
    private readonly List<HistoricalLesson> _savedLessons = [];

    private List<Student> _enrollment = [];
    private List<HistoricalLesson> _historyQueue = [];
    private Coroutine? _loading;
    private Coroutine? _historyFetchCoro;
    private bool _isMissingPupils;
    private bool _isMissingLessons;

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
        [.. _historyQueue.Concat(_savedLessons).DistinctBy(static lesson => lesson.Id), .. _outbox.Unsent<HistoricalLesson>(HistoryUrl)];

    /// <summary>Whether all pupils have loaded, even if the class is being loaded again.</summary>
    internal bool HasAllPupils { get; private set; }

    /// <summary>Whether the newest lessons have loaded, without which the class's next lesson is unknown.</summary>
    internal bool HasHistory { get; private set; }

    /// <summary>Whether some pupils or lessons failed to load, so that the class must be loaded again.</summary>
    internal bool HasFailed => _isMissingPupils || _isMissingLessons;

    private string Url => UrlOf(Class);

    private string HistoryUrl => Url + "/History";

    // Loading again replaces the known pupils and lessons only when all of the new ones have arrived.
    public IEnumerator Initialise()
    {
        _historyFetchCoro?.Delete();
        _outbox.WhenAccepted<HistoricalLesson>(HistoryUrl, _savedLessons.Add);
        var history = new List<HistoricalLesson>();
        if (_historyQueue.Count == 0)
            _historyQueue = history;
        var reply = PagedList.Page<HistoricalLesson>(_outbox.Client, HistoryUrl, 0, "StartedAt", SortType.Descending);
        yield return reply;
        _isMissingLessons = !reply.HasPage(out var lessons, out var pageCount);
        if (!_isMissingLessons)
            AddPage(history, lessons);
        // If the first page has failed, it is requested again while the pupils load.
        var nextPage = _isMissingLessons ? 0 : 1;
        // A history of one page also causes this request, which then returns no lessons.
        if (_isMissingLessons || pageCount >= 1)
            _historyFetchCoro = _outbox.NewCoroutine(() => FetchHistoryInBackground(history, nextPage));
        yield return LoadPupils();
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
        // The classroom may restart before the answer arrives, which ends this routine.
        reply.Deleted += _ =>
        {
            if (reply.Succeeded(out var lesson))
                _savedLessons.Add(lesson);
        };
        yield return reply;
        if (reply.Available && !reply.Value.Success)
            refused?.Invoke();
    }

    public Future<APIResultModel<HistoricalLessonComplex>> GetHistoryEntry(Guid historyId) =>
        _outbox.Client.Get<HistoricalLessonComplex>($"{HistoryUrl}/{historyId}").AsFuture();

    internal static string UrlOf(Class @class) => $"classes/{@class.Id}";

    private void AddPage(List<HistoricalLesson> history, HistoricalLesson[] lessons)
    {
        history.AddRange(lessons.OrderByDescending(static lesson => lesson.StartedAt));
        HasHistory = true;
        _isMissingLessons = false;
    }

    private IEnumerator FetchHistoryInBackground(List<HistoricalLesson> history, int firstPage)
    {
        var isComplete = true;
        yield return PagedList.Load<HistoricalLesson>(
            _outbox.Client, HistoryUrl, "StartedAt", SortType.Descending, lessons => AddPage(history, lessons), firstPage, () => isComplete = false);
        if (isComplete)
            _historyQueue = history;
        else
            _isMissingLessons = true;
    }

    private IEnumerator LoadPupils()
    {
        var pupils = new List<Student>();
        if (_enrollment.Count == 0)
            _enrollment = pupils;
        var isComplete = true;
        yield return PagedList.Load<Student>(
            _outbox.Client, Url + "/Enrollment", "FullName", SortType.Ascending, pupils.AddRange, failed: () => isComplete = false);
        _isMissingPupils = !isComplete;
        if (!isComplete)
            yield break;
        _enrollment = pupils;
        HasAllPupils = true;
    }
}
