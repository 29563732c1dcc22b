using System.Collections;
using System.Collections.Generic;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.Account;

/// <summary>The school of a teacher, and the lessons that it has made for itself.</summary>
public interface ISchoolStore
{
    /// <summary>Null if it could not be loaded.</summary>
    School? School { get; }

    List<CustomLesson> CustomLessons { get; }

    /// <summary>A routine that loads both.</summary>
    IEnumerator Initialise();
}
