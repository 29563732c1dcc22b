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

    /// <summary>A routine that counts the frames of each second. It never ends.</summary>
    public IEnumerator UpdateDebugInfo()
    {
        var secondEnds = Clock.Game + 1;
        var frames = 0;
        while (true)
        {
            frames++;
            if (Clock.Game > secondEnds)
            {
                _debugInfo = "FPS: " + frames;
                frames = 0;
                secondEnds++;
            }

            yield return null;
        }
    }

    protected override void Begin() => _ = new Coroutine(UpdateDebugInfo);

    protected override void PaintGui() => Gui.Label(new Rect(Window.Width - LabelWidth, Window.Height - LabelHeight, LabelWidth, LabelHeight), _debugInfo);
}
