using System.Collections;
using System.Collections.Generic;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads a teacher's school from the backend.</summary>
public sealed class SchoolStore(SecuredHttpClient client) : ISchoolStore
{
    public School? School { get; private set; }

    public List<CustomLesson> CustomLessons { get; private set; } = [];

    public IEnumerator Initialise()
    {
        var reply = client.Get<School>("school/").AsFuture();
        yield return reply;
        if (reply.Succeeded(out var school))
            School = school;
        CustomLessons = [];
        yield return PagedList.Load<CustomLesson>(client, "customlesson/", "Name", SortType.Ascending, CustomLessons.AddRange);
    }
}
