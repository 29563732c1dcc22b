namespace GameEngine;

/// <summary>Lets canvases draw the sprites, meshes and texts below them, each at its place among the elements.</summary>
internal sealed class UiClaims
{
    private int _tree;
    private int _renderers;
    private bool _canvasesChanged;

    /// <summary>To be told whenever a canvas is switched on or off.</summary>
    public void CanvasesChanged() => _canvasesChanged = true;

    /// <summary>Finds the canvas of every renderer anew, if objects, renderers or canvases have come, gone or moved in the tree.</summary>
    public void Update()
    {
        var renderers = DrawingModule.Current.Renderers;
        if (!_canvasesChanged && _tree == Transform.HierarchyVersion && _renderers == renderers.Version)
            return;
        _canvasesChanged = false;
        _tree = Transform.HierarchyVersion;
        _renderers = renderers.Version;
        for (var i = 0; i < renderers.Count; i++)
            renderers[i].Claimant = UiCanvas.OutermostAround(renderers[i].Transform) is { IsLive: true } canvas ? canvas.Painter : null;
    }
}
