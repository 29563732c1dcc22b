namespace GameEngine;

/// <summary>Lets canvases draw the sprites, meshes and texts below them, each at its place among the elements.</summary>
internal sealed class UiClaims
{
    private int _tree;
    private int _drawers;
    private bool _canvasesChanged;

    /// <summary>To be told whenever a canvas is switched on or off.</summary>
    public void CanvasesChanged() => _canvasesChanged = true;

    /// <summary>Finds the canvas of every drawer anew, if objects, drawers or canvases have come, gone or moved in the tree.</summary>
    public void Update()
    {
        var drawers = DrawingModule.Current.Drawers;
        if (!_canvasesChanged && _tree == Transform.TreeNumber && _drawers == drawers.Version)
            return;
        (_canvasesChanged, _tree, _drawers) = (false, Transform.TreeNumber, drawers.Version);
        for (var i = 0; i < drawers.Count; i++)
            drawers[i].Claimant = UiCanvas.OutermostAround(drawers[i].Transform) is { IsLive: true } canvas ? canvas.Painter : null;
    }
}
