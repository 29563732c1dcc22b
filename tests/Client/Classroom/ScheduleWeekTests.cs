/*
 * Checks the headers under which scheduled lessons are grouped by week, inside a school term and
 * without one.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Localisation;
using Client.TeacherPlatform.Sections.InspectClass;
using GameEngine;
using Tests.Support;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Xunit;

namespace Tests.Classroom;

public sealed class ScheduleWeekTests : FlowTestBase
{
    /// <summary>
    /// Loaded by the test itself, so the expected headers do not depend on other texts. The first
    /// is quoted because it contains a comma.
    /// </summary>
    private const string Texts = """
        InspectClass/ScheduledLessons/ScheduleTermHeader,"{0}, week {1}"
        InspectClass/ScheduledLessons/ScheduleHeaderThisWeek,This week
        InspectClass/ScheduledLessons/ScheduleHeaderNextWeek,Next week
        InspectClass/ScheduledLessons/ScheduleHeaderFuture,Later
        """;

    [Fact]
    public void ScheduleWeekNamesTheTermOrTheDistanceFromToday()
    {
        LocalisationManager.Load(Texts);
        var now = Clock.Now.Date;
        var spring = new SchoolTerms { Name = "Spring", Start = new DateTime(2030, 1, 9), End = new DateTime(2030, 3, 1) };
        // Weeks change on Sunday: the term starts on a Wednesday, yet Sunday 13 January is already
        // in week 2. The last day counts beyond midnight.
        var inTerm = WeeksOf([spring], new(2030, 1, 12), new(2030, 1, 13), new(2030, 3, 1, 9, 0, 0));
        Assert.Equal(["Spring, week 1", "Spring, week 2", "Spring, week 8"], inTerm);
        // Without terms, weeks are spans of seven days from today. Days 14 and 20 share one, and
        // day 21 starts another.
        var withoutTerms = WeeksOf([], now, now.AddDays(6), now.AddDays(7), now.AddDays(14), now.AddDays(20), now.AddDays(21));
        Assert.Equal(["This week", "Next week", "Later", "Later"], withoutTerms);

        static IEnumerable<string> WeeksOf(List<SchoolTerms> terms, params DateTime[] days) =>
            days.Select(day => ScheduleWeek.Of(day, terms)).Distinct().Select(static week => week.Header);
    }
}
