/*
 * Restarts at half size on each enabling, then EachFrame advances _progress to 1 over 0.35
 * seconds. From then on the scale is no longer written.
 */
using System.Numerics;
using GameEngine;

namespace Client.Screens.Common;

/// <summary>Scales its object up with a small overshoot whenever it is enabled.</summary>
public sealed class PopIn : ScriptComponent
{
    private const float DurationSeconds = 0.35f;
    private const float InitialScale = 0.5f;

    private float _progress;

    protected override void SwitchedOn() => Show(0);

    protected override void EachFrame()
    {
        // The cap makes a long last frame end exactly at full size.
        if (_progress < 1)
            Show(float.Min(1, _progress + Clock.Delta / DurationSeconds));
    }

    private void Show(float progress)
    {
        _progress = progress;
        Transform.LocalScale = new Vector3(Glidex.easeOutBack(InitialScale, 1, progress));
    }
}
