using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The automatic places of one component's controls: sizes are collected in the layout pass and read in the others.</summary>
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

    /// <summary>Content may have changed since layout: what layout has not seen gets no room.</summary>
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
