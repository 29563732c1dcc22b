/*
 * Checks the start of a week and the conversion between dates and epoch milliseconds, which takes
 * only UTC dates.
 */
using System;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class DateTests : FlowTestBase
{
    [Fact]
    public void StartOfWeekDependsOnTheFirstDayOfTheWeek()
    {
        var sunday = new DateTime(2026, 3, 1, 15, 0, 0);
        // With Monday as the first day, a Sunday ends the week that began six days earlier; the
        // time of day is dropped.
        Assert.Equal(new DateTime(2026, 2, 23), sunday.StartOfWeek(DayOfWeek.Monday));
        Assert.Equal(new DateTime(2026, 3, 1), sunday.StartOfWeek(DayOfWeek.Sunday));
    }

    [Fact]
    public void EpochMillisecondsCanBeConvertedToADateAndBack()
    {
        var date = new DateTime(1970, 1, 1, 0, 0, 1, 500, DateTimeKind.Utc);
        Assert.Equal(date, Epoch.FromEpochMilliseconds(1500));
        // The way back works only because the converted date is marked as UTC.
        Assert.Equal(1500, Epoch.ToEpochMilliseconds(Epoch.FromEpochMilliseconds(1500)));
    }

    [Fact]
    public void EpochMillisecondsRequireADateInUtc()
    {
        // Without a DateTimeKind the kind is Unspecified, which is refused too.
        var localTime = new DateTime(2026, 3, 1, 15, 0, 0);
        Assert.EndsWith(" isn't utc", Assert.Throws<Exception>(() => Epoch.ToEpochMilliseconds(localTime)).Message);
    }
}
