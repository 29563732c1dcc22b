using GameEngine;

namespace Client.UIs;

/// <summary>Shows the number of frames per second of game time in the bottom-right corner.</summary>
public sealed class DebugFPSCounter : ScriptComponent
{
    private const int LabelWidth = 200;
    private const int LabelHeight = 50;

    private string _debugInfo = "";
    private int _frames;
    private double _secondEnds;

    protected override void Begin() => _secondEnds = Clock.Game + 1;

    protected override void EachFrame()
    {
        _frames++;
        if (Clock.Game <= _secondEnds)
            return;
        _debugInfo = "FPS: " + _frames;
        _frames = 0;
        _secondEnds++;
    }

    protected override void PaintGui() => Gui.Label(new Rect(Window.Width - LabelWidth, Window.Height - LabelHeight, LabelWidth, LabelHeight), _debugInfo);
}
