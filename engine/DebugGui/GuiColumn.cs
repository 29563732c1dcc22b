using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The automatic layout of one component's controls. Sizes are collected in the layout pass and used in the other passes.</summary>
internal sealed class GuiColumn
{
    private readonly List<Rect> _places = [];
    private int _next;
    private bool _isCollecting;

    public void Begin(bool collects)
    {
        _isCollecting = collects;
        _next = 0;
        if (collects)
            _places.Clear();
    }

    /// <summary>Returns the next control's rectangle. A control that was added since the layout pass gets no space.</summary>
    public Rect Next(GuiSize size)
    {
        if (!_isCollecting)
            return _next < _places.Count ? _places[_next++] : default;
        var width = size.MaxWidth > 0 ? MathF.Min(size.Width, size.MaxWidth) : size.Width;
        var top = _places.Count > 0 ? _places[^1].Top + Gui.ColumnGap : Gui.ColumnGap;
        _places.Add(new Rect(Gui.ColumnGap, top, width, size.Height));
        return default;
    }
}
