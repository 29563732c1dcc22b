using System.Collections;
using System.Globalization;
using GameEngine;
using Tech.General;

namespace Assets;

/// <summary>Shows the Unix time in milliseconds in the lower left corner of the screen, so that screenshots can be matched with logs.</summary>
public sealed class TimeStampDisplay : ScriptComponent
{
    /// <summary>The text until <see cref="Run"/> starts.</summary>
    private const string Placeholder = "1234567890";

    private const int UpdateIntervalMs = 1000;
    private const float TextAlpha = 0.2f;

    // The place of the text in pixels.
    private const float BottomMargin = 10;
    private const float Width = 200;
    private const float Height = 10;

    private GuiStyle _guiStyle = null!;
    private Rect _rect;

    public string Text { get; set; } = "";

    /// <summary>A routine that updates the time every second and never ends.</summary>
    public IEnumerator Run()
    {
        while (true)
        {
            Text = Epoch.ToEpochMilliseconds(Clock.UtcNow).ToString(CultureInfo.InvariantCulture);
            yield return UpdateIntervalMs;
        }
    }

    protected override void Begin()
    {
        Text = Placeholder;
        _guiStyle = new GuiStyle { Normal = new GuiStyleState { TextColor = Color.White.WithAlpha(TextAlpha) } };
        _rect = new Rect(0, Window.Height - BottomMargin - Height, Width, Height);
    }

    protected override void PaintGui() => Gui.Label(_rect, Text, _guiStyle);
}
