using System;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A level meter with a bar for each channel, which shows the peak and within it the RMS level.</summary>
internal sealed class SoundMeter
{
    private const float CentreX = 10;
    private const float Width = 400;
    private const float BarHeight = 16;
    private const float RowHeight = 22;
    private const float RangeDecibels = 60;

    private readonly UiRect[] _peaks = new UiRect[2];
    private readonly UiRect[] _levels = new UiRect[2];

    public SoundMeter(InterfaceStage stage, Transform parent, float y)
    {
        for (var i = 0; i < 2; i++)
        {
            stage.AddText(i == 0 ? "L" : "R", -218, y - i * RowHeight, 20, 20, 16, parent);
            stage.AddImage("Back", CentreX, y - i * RowHeight, Width, BarHeight, null, parent).Color = Color.FromHex("#E4ECF4");
            _peaks[i] = Bar("#8FD15F", i);
            _levels[i] = Bar("#4FB04A", i);
        }

        UiRect Bar(string colour, int row)
        {
            var bar = stage.AddImage("Bar", CentreX - Width / 2, y - row * RowHeight, 1, BarHeight, null, parent);
            bar.Color = Color.FromHex(colour);
            bar.UiRect.Pivot = new Vector2(0, 0.5f);
            return bar.UiRect;
        }
    }

    /// <summary>The position of a sample value between the lowest level of a decibel range (0) and full scale (1).</summary>
    public static float ShareOfRange(float value, float rangeDecibels)
    {
        var decibels = 20 * MathF.Log10(Math.Max(value, 1e-6f));
        return Math.Clamp(1 + decibels / rangeDecibels, 0, 1);
    }

    public void Show(SoundLevel level)
    {
        Set(_peaks[0], level.PeakLeft);
        Set(_peaks[1], level.PeakRight);
        Set(_levels[0], level.RmsLeft);
        Set(_levels[1], level.RmsRight);
    }

    private static void Set(UiRect bar, float value) => bar.Size = new Vector2(Width * ShareOfRange(value, RangeDecibels), BarHeight);
}
