using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws the overlay canvases and the immediate-mode GUI on top of the rendered frame.</summary>
internal sealed class OverlayRenderer
{
    private static readonly DrawOrder OverlayOrder = new(int.MaxValue, UiMaterials.Queue, 0);

    private readonly DrawList _list = new();
    private readonly UiBatch _batch = new();
    private readonly UiShape _gui = new();

    public void Draw(List<UiCanvas> overlays, GuiCanvas gui)
    {
        _list.Clear();
        foreach (var canvas in overlays)
            canvas.Painter.Paint(null, _list, records: true);
        // Hit testing needs the canvases even if nothing is drawn.
        if (!DrawingModule.Current.DrawsOnWindow)
            return;
        _gui.SetTriangles(gui.ToTriangles());
        _batch.Begin(_list, ignoresDepth: true);
        _batch.Add(_gui, new UiPlacement(Matrix4x4.Identity), Color.White, UiMaterials.Standard, default, OverlayOrder);
        _batch.Flush();
        if (_list.Count > 0)
            DrawingModule.Current.DrawOnWindow(_list);
    }
}
