using System.Numerics;

namespace GameEngine;

// Finds the pixels behind which nothing needs to be drawn. A large element that is opaque throughout gets a draw call of its own with an opaque
// area. A panel with transparent corners stays in a shared draw call, and adds its opaque parts to the hidden areas of the list.
internal sealed partial class UiPainter
{
    /// <summary>The smallest fraction of the canvas at which an opaque element is worth a draw call of its own.</summary>
    private const float MinOccluderShare = 0.04f;

    /// <summary>The smallest fraction of the canvas at which an opaque row of a list gets a draw call of its own.</summary>
    /// <remarks>Drawing all rows in one call usually saves more.</remarks>
    private const float MinRowOccluderShare = 0.1f;

    /// <summary>The smallest hidden area that is worth excluding from drawing, in pixels. Excluding one takes some microseconds.</summary>
    private const int MinHiddenPixels = 4000;

    private bool CanHide(in UiClip clip) => canvas.Mode == UiCanvasMode.Camera && _isUpright && clip.Draw.StencilLevel == 0;

    /// <summary>Returns the pixels of a large opaque rectangle, the outermost of which may be covered only in part. Empty for all other shapes.</summary>
    private PixelArea OpaqueAreaOf(UiGraphic graphic, Rect box, in UiClip clip)
    {
        var min = Vector2.Max(box.Position, clip.Min);
        var max = Vector2.Min(box.Position + box.Size, clip.Max);
        var shareOfCanvas = (max - min) / canvas.UiRect.Rect.Size;
        var minShare = IsLikeRow(graphic, clip) ? MinRowOccluderShare : MinOccluderShare;
        if (shareOfCanvas.X * shareOfCanvas.Y < minShare || !IsOpaqueThroughout(graphic))
            return default;
        return PixelArea.Of(PixelsOf(min, max));
    }

    /// <summary>Whether an element is plain colour inside a mask, as the rows of a scrolling list are.</summary>
    private static bool IsLikeRow(UiGraphic graphic, in UiClip clip) => clip.Draw.Area != default && graphic.Shape.Runs[0].Texture == null;

    private static bool IsOpaqueThroughout(UiGraphic graphic) =>
        graphic.Shape.IsOpaqueRectangle || (!graphic.Shape.IsModified && graphic is UiImage { HasOpaqueTiles: true });

    /// <summary>Adds the opaque parts of a panel with transparent corners to the hidden areas.</summary>
    private void AddHiddenAreas(UiGraphic graphic, in Matrix4x4 toCanvas, in UiClip clip, DrawOrder order)
    {
        if (graphic.Shape.IsModified || graphic is not UiImage image || !image.TryGetOpaqueCross(out var wide, out var tall))
            return;
        AddHiddenArea(TransformedBounds.Of(wide, toCanvas), clip, order);
        AddHiddenArea(TransformedBounds.Of(tall, toCanvas), clip, order);
    }

    private void AddHiddenArea(Rect box, in UiClip clip, DrawOrder order)
    {
        var area = PixelArea.Of(PixelsOf(Vector2.Max(box.Position, clip.Min), Vector2.Min(box.Position + box.Size, clip.Max)));
        // The outermost pixels may be covered only in part.
        area = new PixelArea(area.X + 1, area.Y + 1, area.Width - 2, area.Height - 2);
        if (!area.IsEmpty && area.Width * area.Height >= MinHiddenPixels)
            _list!.HiddenAreas.Add(new HiddenArea(area, order));
    }
}
