using System.Numerics;
using GameEngine;

namespace Client.Screens.Common;

/// <summary>Lets its object arrive with a small overshoot whenever it is switched on.</summary>
public sealed class PopIn : ScriptComponent
{
    private const float Seconds = 0.35f;
    private const float FirstSize = 0.5f;

    private float _share;

    protected override void SwitchedOn() => Show(0);

    protected override void EachFrame()
    {
        if (_share < 1)
            Show(float.Min(1, _share + Clock.Delta / Seconds));
    }

    private void Show(float share)
    {
        _share = share;
        Transform.LocalScale = new Vector3(Glidex.easeOutBack(FirstSize, 1, share));
    }
}
