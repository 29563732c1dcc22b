namespace Tech.Engine;

/// <summary>An effect that paints the shared overlay texture when it calls <see cref="GameCanvas.PaintOverlay"/>.</summary>
public interface IOverlayPainter
{
    /// <summary>Draws into the current render target, which is the cleared <see cref="GameCanvas.OverlayRenderTexture"/>.</summary>
    void DrawOverlay();
}
