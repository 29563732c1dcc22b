/*
 * Moves a hand-stepped clock through early 2019 and compares the scene names that the event
 * calendar gives. HubAt sets the clock, which all checks of a test share, and SceneOf asks for the
 * scene at the time that the clock then shows.
 */
using System;
using System.Globalization;
using Client.Account;
using Client.Areas;
using GameEngine;
using Xunit;

namespace Tests.Areas;

public sealed class EventCalendarManagerTests : AreaDataTestBase
{
    private readonly SteppedTime _time;

    public EventCalendarManagerTests() : this(new SteppedTime(new DateTimeOffset(2019, 1, 1, 0, 0, 0, TimeSpan.Zero)))
    {
    }

    private EventCalendarManagerTests(SteppedTime time) : base(time) => _time = time;

    [Fact]
    public void EventCalendarManagerDecoratesTheHubForTheFestivalOrOnRequest()
    {
        Assert.Equal("World", HubAt("2019-01-15 00:00:00"));
        Assert.Equal("World.CNY", HubAt("2019-01-15 00:00:01"));
        // The clock still stands within the festival, so this shows that the kitchen stays
        // undecorated.
        Assert.Equal("Kitchen", SceneOf(AreaNames.Kitchen));
        Assert.Equal("World.CNY", HubAt("2019-03-04 23:59:59"));
        Assert.Equal("World", HubAt("2019-03-05 00:00:00"));
        // The festival is over on this clock, so only the preference can bring the decorated scene
        // back.
        DevicePrefs.SetInt(EventCalendarManager.ChineseNewYearEnabled, 1);
        Assert.Equal("World.CNY", SceneOf(AreaNames.World));
    }

    private string HubAt(string time)
    {
        var target = DateTimeOffset.Parse(time, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);
        _time.Advance((target - _time.UtcNow).TotalSeconds);
        return SceneOf(AreaNames.World);
    }

    private static string SceneOf(AreaNames area) => EventCalendarManager.CheckCalenderForCorrectScene(StaticAreaData.AreaData[area]);
}
