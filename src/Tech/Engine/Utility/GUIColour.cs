using System;
using GameEngine;

namespace Tech.Engine;

/// <summary>Gives the immediate-mode GUI a colour until it is disposed.</summary>
public sealed class GUIColour : IDisposable
{
    private readonly GUIColourType _colourType;
    private readonly Color _cachedColour;

    public GUIColour(Color colour, GUIColourType colourType = GUIColourType.Color)
    {
        _colourType = colourType;
        _cachedColour = colourType == GUIColourType.Color ? Gui.Color : Color.White;
        Set(colour);
    }

    /// <summary>What a colour applies to. The program draws no gizmos and tints controls only as a whole, so only the first kind has an effect.</summary>
    public enum GUIColourType
    {
        Color = 0,
        BackgroundColor = 1,
        ContentColor = 2,
        Gizmos = 3,
    }

    public void Dispose() => Set(_cachedColour);

    private void Set(Color colour)
    {
        if (_colourType == GUIColourType.Color)
            Gui.Color = colour;
    }
}
