using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>The placeholder school of a guest teacher.</summary>
public sealed class SchoolStoreOffline : ISchoolStore
{
    public School? School { get; private set; }

    public List<CustomLesson> CustomLessons { get; } = [];

    public IEnumerator Initialise()
    {
        School = new School { Name = "Offline School", Description = "An Offline School", Terms = [], Classes = [] };
        yield break;
    }
}
