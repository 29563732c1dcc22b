using System;
using GameEngine;

namespace Tech.Engine;

/// <summary>Changes the colour of the immediate-mode GUI until it is disposed. Not used at present.</summary>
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

    /// <summary>The part of the GUI that a colour applies to. Only <see cref="Color"/> has an effect, because controls are tinted as a whole.</summary>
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
