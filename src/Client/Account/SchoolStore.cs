using System;
using System.Collections;
using System.Collections.Generic;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a teacher's school and its custom lessons from the backend.</summary>
public sealed class SchoolStore : ISchoolStore
{
    private static readonly RecordMerger<Class> Merger = new(static _ => "") { ValueOf = static known => known.CourseId };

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
        var reply = _outbox.Client.Get<School>("school/").AsFuture();
        yield return reply;
        if (reply.Succeeded(out var school))
            School = WithUnsentCourses(school);
        yield return _lessonsLoad.Begin();
    }

    public void WhenLoadedLate(Action loaded) => _lessonsLoad.WhenLoadedLate(loaded);

    private IEnumerator LoadCustomLessons(Action<bool> setDone)
    {
        List<CustomLesson> lessons = [];
        var isComplete = true;
        yield return PagedList.Load<CustomLesson>(
            _outbox.Client, "customlesson/", "Name", SortType.Ascending, lessons.AddRange, failed: () => isComplete = false);
        // Some of the lessons are better than none.
        if (isComplete || lessons.Count > CustomLessons.Count)
            CustomLessons = lessons;
        setDone(isComplete);
    }

    private School WithUnsentCourses(School school)
    {
        foreach (var known in school.Classes ?? [])
        {
            var url = ClassStore.UrlOf(known);
            var courseId = _outbox.Merge(url, [known], Merger)[^1].CourseId;
            if (courseId == known.CourseId)
                continue;
            known.CourseId = courseId;
            // The other members of the unsent record can be out of date.
            _outbox.Post<Class>(url, known, key: "");
        }

        return school;
    }
}
