using System;
using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.FMOD;

namespace Gallery;

/// <summary>Shows the playback state of a sound, and its peak levels while music is switched on and while it is muted.</summary>
internal sealed class SoundCard
{
    private const float BarHeight = 250;
    private const float BarWidth = 60;
    private const float RangeDecibels = 48;

    /// <summary>The share of the height that a bar keeps in silence, so that it stays visible.</summary>
    private const float SilentShare = 0.01f;

    private readonly UiText _state;
    private readonly UiText _marker;
    private readonly UiRect[] _bars = new UiRect[2];

    public SoundCard(InterfaceStage stage, string name, float x)
    {
        var card = stage.AddImage(name, x, 20, 208, 480, InterfaceStage.Plate("#FFFFFF", 24));
        card.Kind = UiImageKind.Sliced;
        stage.AddText(name, 0, 195, 200, 60, 26, card.Transform);
        _state = stage.AddText("", 0, 145, 200, 36, 22, card.Transform);
        _marker = stage.AddText("", 0, 110, 200, 36, 22, card.Transform);
        string[] colours = ["#8FD15F", "#FF8F6B"];
        string[] labels = ["music on", "music off"];
        for (var i = 0; i < 2; i++)
        {
            var bar = stage.AddImage("Level", i * 96 - 48, -180, BarWidth, 1, null, card.Transform);
            bar.Color = Color.FromHex(colours[i]);
            _bars[i] = bar.UiRect;
            _bars[i].Pivot = new Vector2(0.5f, 0);
            stage.AddText(labels[i], i * 96 - 48, -205, 100, 30, 17, card.Transform);
        }
    }

    /// <summary>Updates the state and one of the bars for some seconds. No other sound may play during this time.</summary>
    public IEnumerator Watch(Func<string> state, float seconds, int bar)
    {
        var peak = 0f;
        var end = Clock.Game + seconds;
        while (Clock.Game < end)
        {
            yield return null;
            _state.Text = state();
            peak = Math.Max(peak, FMODController.Instance!.CoreSystem!.Level.PeakLeft);
            var share = Math.Max(SoundMeter.ShareOfRange(peak, RangeDecibels), SilentShare);
            _bars[bar].Size = new Vector2(BarWidth, BarHeight * share);
        }
    }

    public void ShowMarker(string marker) => _marker.Text = marker;
}
