using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.UiExtensions;

/// <summary>Interpolates its rectangle between a 4:3 and a 16:9 layout, according to the view's aspect ratio.</summary>
public sealed class SizeByAspectRatio : UiPart
{
    public const float FourThreeRatio = 4 / 3f;
    public const float SixteenNineRatio = 16 / 9f;

    public Rect FourThreeRect;
    public Rect SixteenNineRect;

    private Vector2 _lastScreenSize;

    public void Refresh()
    {
        // Measure the view, not the screen: a view with black bars beside it has no room for the 16:9 layout.
        var view = GameCanvas.PixelViewingArea.Size;
        UpdateSize((view.X / view.Y - FourThreeRatio) / (SixteenNineRatio - FourThreeRatio));
    }

    /// <param name="lerp">0 for the 4:3 layout, 1 for the 16:9 layout, or a value in between.</param>
    public void UpdateSize(float lerp)
    {
        lerp = float.Clamp(lerp, 0, 1);
        UiRect.AnchoredPosition = Vector2.Lerp(FourThreeRect.Position, SixteenNineRect.Position, lerp);
        UiRect.SizeDelta = Vector2.Lerp(FourThreeRect.Size, SixteenNineRect.Size, lerp);
    }

    protected override void Wake()
    {
        Refresh();
        GameCanvas.OnEnforceAspectRatio += Refresh;
    }

    protected override void Removed() => GameCanvas.OnEnforceAspectRatio -= Refresh;

    protected override void EachFrame()
    {
        if (Camera.Main is not { } camera || camera.PixelArea.Size == _lastScreenSize)
            return;
        _lastScreenSize = camera.PixelArea.Size;
        Refresh();
    }
}
