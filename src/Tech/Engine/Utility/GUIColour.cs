using System;
using GameEngine;

namespace Tech.Engine;

/// <summary>Gives the controls of the immediate-mode GUI a colour until it is disposed.</summary>
public sealed class GUIColour : IDisposable
{
    private readonly Color _cachedColour = Gui.Color;

    public GUIColour(Color colour) => Gui.Color = colour;

    public void Dispose() => Gui.Color = _cachedColour;
}
