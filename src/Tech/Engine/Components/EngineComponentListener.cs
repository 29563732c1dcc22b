using System;
using GameEngine;

/// <summary>Raises events when its object is pressed, enabled or disabled.</summary>
public sealed class EngineComponentListener : ScriptComponent, IColliderPointer, IPointerDown
{
    /// <summary>Raised when the object's collider is pressed. Not used at present.</summary>
    public event Action? MouseDown;

    /// <summary>Raised when the object's UI element is pressed.</summary>
    public event Action<PointerEvent>? PointerDown;

    public event Action<bool>? ActiveChanged;

    public void OnColliderDown() => MouseDown?.Invoke();

    public void OnColliderEnter()
    {
    }

    public void OnColliderExit()
    {
    }

    public void OnPointerDown(PointerEvent pointer) => PointerDown?.Invoke(pointer);

    protected override void SwitchedOn() => ActiveChanged?.Invoke(true);

    protected override void SwitchedOff() => ActiveChanged?.Invoke(false);
}
