using System;
using System.Collections;
using System.Collections.Generic;
using System.Threading.Tasks;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a teacher's school and its custom lessons from the backend.</summary>
public sealed class SchoolStore : ISchoolStore
{
    private const string Url = "school/";

    private static readonly RecordMerger<Class> Merger = new(static _ => "") { Chosen = nameof(Class.CourseId) };

    private readonly Outbox _outbox;
    private readonly FirstLoad _lessonsLoad;

    internal SchoolStore(Outbox outbox)
    {
        _outbox = outbox;
        _lessonsLoad = new FirstLoad(outbox, LoadCustomLessons);
    }

    public School? School { get; private set; }

    public List<CustomLesson> CustomLessons { get; private set; } = [];

    public bool HasLoadedCustomLessons => _lessonsLoad.IsDone;

    public IEnumerator Initialise()
    {
        var reply = GetSchool().AsFuture();
        yield return reply;
        if (reply.Succeeded(out var school))
        {
            School = school;
            school.Classes?.ForEach(Share);
        }

        yield return _lessonsLoad.Begin();
    }

    public void WhenLoadedLate(Action loaded) => _lessonsLoad.WhenLoadedLate(loaded);

    private IEnumerator LoadCustomLessons(Action succeeded)
    {
        List<CustomLesson> lessons = [];
        var isComplete = true;
        yield return PagedList.Load<CustomLesson>(
            _outbox.Client, "customlesson/", "Name", SortType.Ascending, lessons.AddRange, failed: () => isComplete = false);
        // Some of the lessons are better than none.
        if (isComplete || lessons.Count > CustomLessons.Count)
            CustomLessons = lessons;
        if (isComplete)
            succeeded();
    }

    private Task<APIResultModel<School>> GetSchool() => _outbox.Client.Get<School>(Url);

    /// <summary>Shares the choice of a class's course with other programs, and takes over one that has not been sent yet.</summary>
    private void Share(Class known)
    {
        var classes = new SharedRecords<Class>(_outbox, ClassStore.UrlOf(known), Merger, RequestClass, changed => known.CourseId = changed[^1].CourseId);
        classes.Take([known]);

        async Task<APIResultModel<List<Class>>> RequestClass()
        {
            // The main thread may be waiting for this reply, so it must not be needed.
            var reply = await GetSchool().ConfigureAwait(false);
            return new APIResultModel<List<Class>> { Result = reply.Result?.Classes?.FindAll(present => present.Id == known.Id), Error = reply.Error };
        }
    }
}
