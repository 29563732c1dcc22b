using System;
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

    /// <summary>Whether all custom lessons have loaded. Until then the school may have some that are missing here.</summary>
    bool HasLoadedCustomLessons => true;

    /// <summary>A routine that loads the school and its custom lessons.</summary>
    IEnumerator Initialise();

    /// <summary>Invokes a callback if the custom lessons load only after the classroom has opened without them.</summary>
    void WhenLoadedLate(Action loaded)
    {
    }
}
