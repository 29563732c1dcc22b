using System.Collections;
using GameEngine;
using Tech.Flow;

namespace Client.UIs;

/// <summary>Says in the corner how many frames the last second had.</summary>
public sealed class DebugFPSCounter : ScriptComponent
{
    private string _debugInfo = "";

    protected override void Begin() => _ = new Coroutine(UpdateDebugInfo);

    protected override void PaintGui() => Gui.Label(new Rect(Window.Width - 200, Window.Height - 50, 200, 50), _debugInfo);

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
