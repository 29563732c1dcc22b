using System;
using System.Collections.Generic;
using Client.Localisation;
using GameEngine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>A week of the schedule, which gets a header of its own.</summary>
/// <param name="Term">The school's term that the week belongs to; null for a school without terms.</param>
/// <param name="Number">Counts from 0: for a term by its calendar weeks, otherwise by seven days from today.</param>
public readonly record struct ScheduleWeek(SchoolTerms? Term, int Number)
{
    private const int DaysPerWeek = 7;

    public string Header => (Term, Number) switch
    {
        ({ } term, _) => string.Format(Strings.InspectClass.ScheduledLessons.ScheduleTermHeader, RichText.Escape(term.Name ?? ""), Number + 1),
        (_, <= 0) => Strings.InspectClass.ScheduledLessons.ScheduleHeaderThisWeek,
        (_, 1) => Strings.InspectClass.ScheduledLessons.ScheduleHeaderNextWeek,
        _ => Strings.InspectClass.ScheduledLessons.ScheduleHeaderFuture,
    };

    public static ScheduleWeek Of(DateTime day, List<SchoolTerms>? terms)
    {
        var term = terms?.Find(term => term.Start.Date <= day.Date && day.Date <= term.End.Date);
        // Weeks of a term begin on Sunday.
        var start = term == null ? Clock.Now.Date : term.Start.Date.AddDays(-(int)term.Start.DayOfWeek);
        return new ScheduleWeek(term, (day.Date - start).Days / DaysPerWeek);
    }
}
