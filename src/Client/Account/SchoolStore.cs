using System.Collections;
using System.Collections.Generic;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a teacher's school from the backend.</summary>
public sealed class SchoolStore : ISchoolStore
{
    private readonly Outbox _outbox;

    internal SchoolStore(Outbox outbox) => _outbox = outbox;

    public School? School { get; private set; }

    public List<CustomLesson> CustomLessons { get; private set; } = [];

    public IEnumerator Initialise()
    {
        var reply = _outbox.Client.Get<School>("school/").AsFuture();
        yield return reply;
        if (reply.Succeeded(out var school))
            School = WithUnsentCourses(school);
        CustomLessons = [];
        yield return PagedList.Load<CustomLesson>(_outbox.Client, "customlesson/", "Name", SortType.Ascending, CustomLessons.AddRange);
    }

    private School WithUnsentCourses(School school)
    {
        foreach (var known in school.Classes ?? [])
        {
            if (_outbox.Unsent<Class>(ClassStore.UrlOf(known)) is [var changed])
                known.CourseId = changed.CourseId;
        }

        return school;
    }
}
