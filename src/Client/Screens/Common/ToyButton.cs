using System.Numerics;
using GameEngine;
using Tech.FMOD;

namespace Client.Screens.Common;

/// <summary>Makes the button on its object shrink when it is pressed, spring back when it is released, and play a sound.</summary>
public sealed class ToyButton : ScriptComponent, IPointerDown, IPointerUp
{
    private const float PressedScale = 0.88f;
    private const float Stiffness = 600;
    private const float Damping = 22;

    /// <summary>The longest time step of the spring, which would become unstable at about twice this length.</summary>
    private const float MaxStepSeconds = 1 / 40f;

    private const float RestDistance = 0.002f;
    private const float RestSpeed = 0.05f;

    private float _scale = 1;
    private float _targetScale = 1;
    private float _speed;

    /// <summary>The sound of a press. It is null for buttons that start a recording, and for those whose action has a sound of its own.</summary>
    public FMOD.Banks.UI.sfx.World? Sound { get; set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != 0 || Get<UiButton>() is not { Interactable: true, Enabled: true })
            return;
        _targetScale = PressedScale;
        if (Sound is { } sound)
            FMODEvent.PlayOneShot(FMODIndependentScope.Instance, sound);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            _targetScale = 1;
    }

    protected override void SwitchedOff()
    {
        _scale = 1;
        _targetScale = 1;
        _speed = 0;
        Transform.LocalScale = Vector3.One;
    }

    protected override void EachFrame()
    {
        if (_scale == _targetScale)
            return;
        var seconds = float.Min(Clock.Delta, MaxStepSeconds);
        _speed += ((_targetScale - _scale) * Stiffness - _speed * Damping) * seconds;
        _scale += _speed * seconds;
        if (float.Abs(_targetScale - _scale) < RestDistance && float.Abs(_speed) < RestSpeed)
        {
            _scale = _targetScale;
            _speed = 0;
        }

        Transform.LocalScale = new Vector3(_scale);
    }
}
