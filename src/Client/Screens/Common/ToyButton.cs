using System.Numerics;
using GameEngine;
using Tech.FMOD;

namespace Client.Screens.Common;

/// <summary>Lets the button beside it give way under the finger, spring back, and sound.</summary>
public sealed class ToyButton : ScriptComponent, IPointerDown, IPointerUp
{
    private const float PressedSize = 0.88f;
    private const float Stiffness = 600;
    private const float Damping = 22;
    private const float LongestStep = 1 / 40f;

    private float _size = 1;
    private float _goal = 1;
    private float _speed;

    /// <summary>None where what the button does has a sound of its own.</summary>
    public FMOD.Banks.UI.sfx.World? Sound { get; set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Get<UiButton>() is not { Interactable: true, Enabled: true })
            return;
        _goal = PressedSize;
        if (Sound is { } sound)
            FMODEvent.PlayOneShot(FMODIndependentScope.Instance, sound);
    }

    public void OnPointerUp(PointerEvent pointer) => _goal = 1;

    protected override void SwitchedOff()
    {
        _size = 1;
        _goal = 1;
        _speed = 0;
        Transform.LocalScale = Vector3.One;
    }

    protected override void EachFrame()
    {
        if (_size == _goal)
            return;
        var seconds = float.Min(Clock.Delta, LongestStep);
        _speed += ((_goal - _size) * Stiffness - _speed * Damping) * seconds;
        _size += _speed * seconds;
        if (float.Abs(_goal - _size) < 0.002f && float.Abs(_speed) < 0.05f)
        {
            _size = _goal;
            _speed = 0;
        }
        Transform.LocalScale = new Vector3(_size);
    }
}
