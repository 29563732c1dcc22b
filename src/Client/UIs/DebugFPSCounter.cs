using System.Collections;
using GameEngine;
using Tech.Flow;

namespace Client.UIs;

/// <summary>Shows the number of frames per second of game time in the bottom-right corner.</summary>
public sealed class DebugFPSCounter : ScriptComponent
{
    private const int LabelWidth = 200;
    private const int LabelHeight = 50;

    private string _debugInfo = "";

    protected override void Begin() => _ = new Coroutine(UpdateDebugInfo);

    protected override void PaintGui() => Gui.Label(new Rect(Window.Width - LabelWidth, Window.Height - LabelHeight, LabelWidth, LabelHeight), _debugInfo);

    private IEnumerator UpdateDebugInfo()
    {
        var next = Clock.Game + 1;
        var count = 0;
        while (true)
        {
            count++;
            if (Clock.Game > next)
            {
                _debugInfo = "FPS: " + count;
                count = 0;
                next += 1;
            }

            yield return null;
        }
    }
}
