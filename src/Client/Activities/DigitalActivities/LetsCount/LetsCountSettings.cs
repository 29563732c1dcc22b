using System;
using System.Numerics;
using GameEngine;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The layouts of the counting game: the more shapes, the smaller they are.</summary>
public static class LetsCountSettings
{
    public static LetsCountSetting Six { get; } = new(6, new Vector2(0.9f), UiGridLimit.FixedColumns, 3);

    public static LetsCountSetting Twelve { get; } = new(12, new Vector2(0.7f), UiGridLimit.FixedColumns, 6);

    public static LetsCountSetting Twenty { get; } = new(20, new Vector2(0.55f), UiGridLimit.FixedColumns, 6);

    /// <summary>The layout for what the data asks for, but for no more shapes than the narrator can count.</summary>
    public static LetsCountSetting GetSettings(LetsCountActivityData data)
    {
        var preset = data.CardCount <= Six.TotalButtonsCount ? Six : data.CardCount <= Twelve.TotalButtonsCount ? Twelve : Twenty;
        return preset with { TotalButtonsCount = Math.Clamp(data.CardCount, 0, LetsCountAssetLoader.AudioClipKeys.Count) };
    }
}
