using System;
using System.Numerics;
using GameEngine;
using Tech.FMOD;

namespace Client.Screens.Common;

/// <summary>Lets a figure of a painted background answer a press: a heart pops up above it for a moment, with a sound.</summary>
public sealed class PaintedFriend : ScriptComponent, IPointerDown
{
    private const float ShownSeconds = 1.3f;
    private const float GrowSeconds = 0.35f;
    private const float ShrinkSeconds = 0.2f;

    private float _secondsLeft;

    /// <summary>The heart, which is inactive until the figure is pressed.</summary>
    public SceneObject? Heart { get; set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        _secondsLeft = ShownSeconds;
        Heart!.Transform.LocalScale = Vector3.Zero;
        Heart.Active = true;
        FMODEvent.PlayOneShot(FMODIndependentScope.Instance, FMOD.Banks.UI.sfx.World.HairColourButton);
    }

    protected override void EachFrame()
    {
        if (_secondsLeft <= 0)
            return;
        _secondsLeft -= Clock.Delta;
        var growth = Glidex.easeOutBack(0, 1, Math.Min(1, (ShownSeconds - _secondsLeft) / GrowSeconds));
        Heart!.Transform.LocalScale = new Vector3(growth * Math.Clamp(_secondsLeft / ShrinkSeconds, 0, 1));
        Heart.Active = _secondsLeft > 0;
    }
}
