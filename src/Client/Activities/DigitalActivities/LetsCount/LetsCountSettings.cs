using System;
using System.Numerics;
using GameEngine;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>The layouts of the counting game. The more shapes there are, the smaller they are.</summary>
public static class LetsCountSettings
{
    public static LetsCountSetting Six { get; } = new(6, new Vector2(0.9f), UiGridLimit.FixedColumns, 3);

    public static LetsCountSetting Twelve { get; } = new(12, new Vector2(0.7f), UiGridLimit.FixedColumns, 6);

    public static LetsCountSetting Twenty { get; } = new(20, new Vector2(0.55f), UiGridLimit.FixedColumns, 6);

    /// <summary>Returns the layout for the number of shapes in the data, which is limited to the numbers that the narrator has recorded.</summary>
    public static LetsCountSetting GetSettings(LetsCountActivityData data)
    {
        var count = Math.Clamp(data.CardCount, 0, LetsCountAssetLoader.AudioClipKeys.Count);
        return ChoosePreset(count) with { TotalButtonsCount = count };
    }

    private static LetsCountSetting ChoosePreset(int count)
    {
        if (count <= Six.TotalButtonsCount)
            return Six;
        return count <= Twelve.TotalButtonsCount ? Twelve : Twenty;
    }
}
