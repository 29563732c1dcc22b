using System;
using System.Collections.Generic;
using Velmont.Wrenfold.Shared.School;

namespace Velmont.Wrenfold.Classroom.API.Models.Shared;

/// <summary>The school of a teacher, with its terms and classes.</summary>
public sealed class School
{
    public Guid Id { get; set; }

    public string? Name { get; set; }

    public string? Description { get; set; }

    /// <summary>Not used at present: printing depends on the edition and on the account's product flag "CanPrint".</summary>
    public bool CanPrint { get; set; }

    /// <summary>Whether a previewed lesson may be entered in the history without playing it.</summary>
    public bool CanSync { get; set; }

    public List<SchoolTerms>? Terms { get; set; }

    public List<Class>? Classes { get; set; }

    /// <summary>Not used at present.</summary>
    public Guid? SchoolGroupId { get; set; }

    /// <summary>Not used at present: the account's product flag "Courses" decides which courses are shown.</summary>
    public CurriculumPreference CurriculumPreference { get; set; }
}
