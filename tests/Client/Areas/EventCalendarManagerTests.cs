using System;
using Client.Account;
using Client.Areas;
using GameEngine;
using Xunit;

namespace Tests.Areas;

public sealed class EventCalendarManagerTests : AreaDataTestBase
{
    private readonly SteppedTime _time;

    public EventCalendarManagerTests() : this(new SteppedTime(new DateTimeOffset(2019, 1, 14, 0, 0, 0, TimeSpan.Zero)))
    {
    }

    private EventCalendarManagerTests(SteppedTime time) : base(time) => _time = time;

    [Fact]
    public void EventCalendarManagerDecoratesTheHubForTheFestivalOrOnRequest()
    {
        var hub = StaticAreaData.AreaData[AreaNames.World];
        _time.Advance(24 * 3600);
        Assert.Equal("World", Scene());
        _time.Advance(1);
        Assert.Equal("World.CNY", Scene());
        Assert.Equal("Kitchen", EventCalendarManager.CheckCalenderForCorrectScene(StaticAreaData.AreaData[AreaNames.Kitchen]));
        _time.Advance(49 * 24 * 3600 - 1);
        Assert.Equal("World", Scene());
        DevicePrefs.SetInt(EventCalendarManager.ChineseNewYearEnabled, 1);
        Assert.Equal("World.CNY", Scene());

        string Scene() => EventCalendarManager.CheckCalenderForCorrectScene(hub);
    }
}
