namespace GameEngine;

/// <summary>Assigns renderers below a canvas to that canvas, which draws them in order with its own elements.</summary>
internal sealed class RendererCanvases
{
    private int _treeVersion;
    private int _rendererVersion;
    private bool _canvasesChanged;

    /// <summary>Must be called whenever a canvas is activated or deactivated.</summary>
    public void CanvasesChanged() => _canvasesChanged = true;

    /// <summary>Finds the canvas of every renderer again if objects, renderers or canvases were added, removed or moved.</summary>
    public void Update()
    {
        var renderers = DrawingModule.Current.Renderers;
        if (!_canvasesChanged && _treeVersion == Transform.HierarchyVersion && _rendererVersion == renderers.Version)
            return;
        _canvasesChanged = false;
        _treeVersion = Transform.HierarchyVersion;
        _rendererVersion = renderers.Version;
        for (var i = 0; i < renderers.Count; i++)
            renderers[i].Claimant = UiCanvas.OutermostAround(renderers[i].Transform) is { IsLive: true } canvas ? canvas.Painter : null;
    }
}
