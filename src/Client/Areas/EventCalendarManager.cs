using System;
using Client.Account;
using Client.Areas.Generated;
using Client.Physicals.WorldData;
using GameEngine;

namespace Client.Areas;

/// <summary>Selects the decorated scene of the hub during a festival.</summary>
public static class EventCalendarManager
{
    public const string ChineseNewYearEnabled = "ChineseNewYearEnabled";

    private const string DecoratedSuffix = ".CNY";

    // The festival of 2019. Since then, only the device preference selects the decorated scene.
    private static readonly DateTime FestivalStart = new(2019, 1, 15);
    private static readonly DateTime FestivalEnd = new(2019, 3, 5);

    private static bool IsFestive =>
        DevicePrefs.GetInt(ChineseNewYearEnabled) >= 1 || (Clock.Now > FestivalStart && Clock.Now < FestivalEnd);

    /// <summary>Returns the scene to load for an area. The hub has a decorated one for the festival.</summary>
    public static string CheckCalenderForCorrectScene(AreaData areaData) =>
        areaData is WorldAreaData && IsFestive ? areaData.SceneName + DecoratedSuffix : areaData.SceneName;
}
