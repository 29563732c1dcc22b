using System;
using GameEngine;

/// <summary>Tells whoever asks when its object is pressed, shown or hidden.</summary>
public sealed class EngineComponentListener : ScriptComponent, IColliderPointer, IPointerDown
{
    /// <summary>A press on the collider of the object.</summary>
    public event Action? MouseDown;

    /// <summary>A press on the interface element.</summary>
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
