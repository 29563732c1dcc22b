namespace GameEngine;

/// <summary>Lets canvases draw the sprites, meshes and texts below them, each at its place among the elements.</summary>
internal sealed class UiClaims
{
    private int _tree;
    private int _drawers;
    private int _canvases;

    /// <summary>Finds the canvas of every drawer anew, if objects, drawers or canvases have come, gone or moved in the tree.</summary>
    public void Update(int canvases)
    {
        var drawers = DrawingModule.Current.Drawers;
        if (_tree == Transform.TreeNumber && _drawers == drawers.Version && _canvases == canvases)
            return;
        (_tree, _drawers, _canvases) = (Transform.TreeNumber, drawers.Version, canvases);
        for (var i = 0; i < drawers.Count; i++)
            drawers[i].Claimant = canvases == 0 ? null : PainterAbove(drawers[i].Transform);
    }

    private static UiPainter? PainterAbove(Transform place)
    {
        UiCanvas? outermost = null;
        for (var above = place; above != null; above = above.Parent)
            outermost = above.UiRect?.OwnCanvas ?? outermost;
        return outermost is { IsLive: true } ? outermost.Painter : null;
    }
}
