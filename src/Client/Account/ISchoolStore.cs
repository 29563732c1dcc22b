using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>Provides a teacher's school and its custom lessons.</summary>
public interface ISchoolStore
{
    /// <summary>The school; null if it failed to load.</summary>
    School? School { get; }

    List<CustomLesson> CustomLessons { get; }

    /// <summary>A routine that loads the school and its custom lessons.</summary>
    IEnumerator Initialise();
}
