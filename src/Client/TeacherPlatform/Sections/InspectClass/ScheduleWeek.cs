using System;
using System.Collections.Generic;
using Client.Localisation;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>A week of the schedule, which gets a header of its own.</summary>
/// <param name="Term">The school term that the week belongs to; null if there is none.</param>
/// <param name="Number">The number of the week, starting with 0: the calendar week of the term, or without a term the number of weeks from today.</param>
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
        var start = term?.Start.StartOfWeek(DayOfWeek.Sunday) ?? Clock.Now.Date;
        return new ScheduleWeek(term, (day.Date - start).Days / DaysPerWeek);
    }
}
