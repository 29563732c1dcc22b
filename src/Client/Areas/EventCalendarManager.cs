using System;
using System.Globalization;
using Client.Account;
using Client.Areas.Generated;
using Client.Physicals.WorldData;
using GameEngine;

namespace Client.Areas;

/// <summary>Decorates the world for the seasons.</summary>
public static class EventCalendarManager
{
    public const string ChineseNewYearEnabled = "ChineseNewYearEnabled";

    private const string Decorated = ".CNY";

    private static readonly DateTime FestivalStart = Day("20190115");
    private static readonly DateTime FestivalEnd = Day("20190305");

    /// <summary>The scene to load for an area, which for the hub may be the decorated one.</summary>
    public static string CheckCalenderForCorrectScene(AreaData areaData) =>
        areaData is WorldAreaData && IsFestive ? areaData.SceneName + Decorated : areaData.SceneName;

    private static bool IsFestive =>
        DevicePrefs.GetInt(ChineseNewYearEnabled) >= 1 || Clock.Now > FestivalStart && Clock.Now < FestivalEnd;

    private static DateTime Day(string text) => DateTime.ParseExact(text, "yyyyMMdd", CultureInfo.InvariantCulture);
}
