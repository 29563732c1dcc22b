using System;
using GameEngine;

namespace Tech.Engine;

/// <summary>Raises an event when its UI element is clicked, even while the element's control is disabled.</summary>
public sealed class ClickListener : ScriptComponent, IPointerClick
{
    public event Action? Clicked;

    public void OnPointerClick(PointerEvent pointer) => Clicked?.Invoke();
}
