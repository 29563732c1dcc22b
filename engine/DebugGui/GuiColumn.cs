using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Arranges the controls of one component in a column. The layout pass collects their sizes, which the other passes use.</summary>
internal sealed class GuiColumn
{
    private readonly List<Rect> _areas = [];
    private int _next;
    private bool _isLayoutPass;

    public void Begin(bool isLayoutPass)
    {
        _isLayoutPass = isLayoutPass;
        _next = 0;
        if (isLayoutPass)
            _areas.Clear();
    }

    /// <summary>Returns the next control's rectangle. It is empty in the layout pass, and for controls that did not exist in it.</summary>
    public Rect Next(Vector2 size)
    {
        if (!_isLayoutPass)
            return _next < _areas.Count ? _areas[_next++] : default;
        // GUI positions count downwards, so Top is the lower edge of the previous control.
        var top = _areas.Count > 0 ? _areas[^1].Top + Gui.ColumnGapPixels : Gui.ColumnGapPixels;
        _areas.Add(new Rect(Gui.ColumnGapPixels, top, size.X, size.Y));
        return default;
    }
}
