using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws the elements of one outermost canvas in the order in which they stand below it, and remembers where they are.</summary>
internal sealed class UiPainter(UiCanvas canvas) : IDrawSource
{
    private const int Queue = 3000;

    /// <summary>Opaque elements that cover less of the canvas are not worth a draw call of their own.</summary>
    private const float SmallestOccluderShare = 0.04f;

    /// <summary>The smallest area that is worth excluding, in pixels: excluding one takes some microseconds.</summary>
    private const int SmallestHiddenPixels = 4000;

    private readonly UiBatch _batch = new();
    private readonly List<UiClip> _clips = [];
    private readonly List<UiPlaced> _placed = [];
    private Matrix4x4 _toCanvas;
    private Camera? _camera;
    private DrawList? _list;
    private bool _remembers;
    private bool _isUpright;

    // What the groups around the element at hand say.
    private float _alpha;
    private bool _takesPointer;

    /// <summary>The elements, back-most first, as the last composed picture showed them.</summary>
    public List<UiPlaced> Placed => _placed;

    public List<UiClip> Clips => _clips;

    public UiCanvas Canvas => canvas;

    void IDrawSource.Collect(Camera camera, DrawList list) => Show(camera, list);

    /// <summary>Draws the canvas if it is one that the camera sees.</summary>
    /// <param name="camera">Who looks.</param>
    /// <param name="list">Null: nobody draws, and only the pointer needs to know.</param>
    public void Show(Camera camera, DrawList? list)
    {
        var remembers = InterfaceModule.Current.Hits.IsComposing && camera == canvas.ViewCamera;
        if (canvas.IsSeenBy(camera) && canvas.Root == canvas && (remembers || list != null))
            Paint(camera, list, remembers);
    }

    /// <summary>Walks through all elements.</summary>
    /// <param name="camera">Null: the overlay.</param>
    /// <param name="list">What is drawn goes there.</param>
    /// <param name="remembers">Whether this picture decides what the pointer can hit.</param>
    public void Paint(Camera? camera, DrawList? list, bool remembers)
    {
        if (!Matrix4x4.Invert(canvas.Transform.ToWorld, out _toCanvas))
            return;
        _camera = camera;
        _remembers = remembers;
        _isUpright = camera == null || MathF.Abs(Quaternion.Dot(camera.Transform.Rotation, canvas.Transform.Rotation)) > 0.999999f;
        _clips.Clear();
        _clips.Add(Everything());
        if (remembers)
            _placed.Clear();
        _list = list;
        if (list != null)
            _batch.Begin(list, ignoresDepth: canvas.Mode != UiCanvasMode.World);
        var distance = camera == null ? 0 : Vector3.Dot(canvas.Transform.Position - camera.Transform.Position, camera.Transform.Forward);
        var order = new DrawOrder(canvas.SortingOrder, Queue, distance);
        _alpha = 1;
        _takesPointer = true;
        Walk(canvas.Transform, 0, order);
        if (remembers)
            InterfaceModule.Current.Hits.Remember(this, camera, order);
        if (list != null)
            _batch.Flush();
    }

    /// <summary>The view of the camera, on a canvas that fills it; a canvas in the world has no edge.</summary>
    private UiClip Everything()
    {
        if (canvas.Mode == UiCanvasMode.World)
            return new UiClip(-1, new Vector2(float.MinValue), new Vector2(float.MaxValue), null, default);
        var area = canvas.UiRect.Rect;
        return new UiClip(-1, area.Position, area.Position + area.Size, null, default);
    }

    private void Walk(Transform place, int clip, DrawOrder order)
    {
        if (place.UiRect?.Common is not { } common)
        {
            ShowWithChildren(place, clip, order);
            return;
        }

        var around = (_alpha, _takesPointer);
        _alpha *= common.Alpha;
        _takesPointer &= common.TakesPointer;
        ShowWithChildren(place, clip, order);
        (_alpha, _takesPointer) = around;
    }

    private void ShowWithChildren(Transform place, int clip, DrawOrder order)
    {
        if (place.UiRect is { } rect)
        {
            if (rect.OwnCanvas is { } nested && nested != canvas)
            {
                if (!nested.IsLive)
                    return;
                if (nested.SortingOrder != 0)
                    order = order with { SortingOrder = nested.SortingOrder };
            }

            if (rect.Graphic is { } graphic && !Show(graphic, rect.Mask, ref clip, order))
                return;
        }

        if (_list != null)
            ShowRenderers(place.SceneObject, clip, order);

        for (var i = 0; i < place.ChildCount; i++)
        {
            var child = place.Child(i);
            if (child.SceneObject.Active)
                Walk(child, clip, order);
        }
    }

    /// <summary>Sprites, meshes and texts of the world stand among the elements; a sorting order of their own comes first.</summary>
    private void ShowRenderers(SceneObject thing, int clip, DrawOrder order)
    {
        if (_camera == null || (_camera.LayerMask >> thing.Layer & 1) == 0)
            return;
        var components = thing.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Renderer { IsLive: true } renderer)
                continue;
            _batch.Flush();
            _list!.AddRenderer(renderer, renderer.SortingOrder != 0 ? order with { SortingOrder = renderer.SortingOrder } : order, _clips[clip].Draw);
        }
    }

    /// <summary>Draws an element; false: it is a mask that leaves nothing of what stands below it.</summary>
    private bool Show(UiGraphic graphic, UiMask? mask, ref int clip, DrawOrder order)
    {
        var toWorld = graphic.Transform.ToWorld;
        var toCanvas = toWorld * _toCanvas;
        var box = FlatBox.Of(graphic.UiRect.Rect, toCanvas);
        if (_remembers && _takesPointer && _clips[clip].Overlaps(box))
            _placed.Add(new UiPlaced(graphic, clip, box, order.SortingOrder, IsFlat(toCanvas)));
        var isInLayers = _camera == null || (_camera.LayerMask >> graphic.SceneObject.Layer & 1) != 0;
        if (_list != null && isInLayers && (mask == null || mask.ShowsGraphic) && MayBeSeen(graphic, toCanvas, clip))
            Draw(graphic, toWorld, toCanvas, clip, order);
        if (mask == null)
            return true;
        clip = Cut(graphic, toWorld, toCanvas, box, clip, order);
        return !_clips[clip].IsEmpty;
    }

    /// <summary>Texts far outside the view are not set before they come near: a long list would take long to appear.</summary>
    private bool MayBeSeen(UiGraphic graphic, in Matrix4x4 toCanvas, int clip)
    {
        if (!graphic.Shape.IsStale || graphic.Reach is not { } reach)
            return true;
        var area = graphic.UiRect.Rect;
        var widest = new Rect(area.X - reach, area.Y - reach, area.Width + 2 * reach, area.Height + 2 * reach);
        return _clips[clip].Overlaps(FlatBox.Of(widest, toCanvas));
    }

    private static UiShape ShapeOf(UiGraphic graphic)
    {
        if (graphic.Shape.IsStale)
            graphic.Shape.Update(graphic);
        return graphic.Shape;
    }

    private void Draw(UiGraphic graphic, in Matrix4x4 toWorld, in Matrix4x4 toCanvas, int clip, DrawOrder order)
    {
        var shape = ShapeOf(graphic);
        var tint = graphic.Tint.Color;
        tint = tint.WithAlpha(tint.A * _alpha);
        if (shape.IsEmpty || tint.A <= 0 || shape.IsInvisible)
            return;
        var box = FlatBox.Of(shape.Box, toCanvas);
        if (!_clips[clip].Overlaps(box))
            return;

        var material = graphic.DrawnMaterial ?? UiMaterials.Standard;
        var mayBeOpaque = tint.A >= 1 && material == UiMaterials.Standard && IsStraight(toCanvas);
        var placement = new UiPlacement(toWorld, IsFlat(toCanvas) ? box : null, mayBeOpaque ? OpaqueAreaOf(graphic, box, _clips[clip]) : default);
        if (mayBeOpaque && !shape.IsModified && graphic is UiImage image && CanHide(_clips[clip]) && image.TryGetOpaqueCross(out var wide, out var tall))
        {
            AddHiddenArea(FlatBox.Of(wide, toCanvas), _clips[clip], order);
            AddHiddenArea(FlatBox.Of(tall, toCanvas), _clips[clip], order);
        }

        _batch.Add(shape, placement, tint, material, _clips[clip].Draw, order);
    }

    private static bool HidesItsBox(UiGraphic graphic) =>
        graphic.Shape.IsOpaqueRectangle || (!graphic.Shape.IsModified && graphic is UiImage { HasOpaqueTiles: true });

    private bool CanHide(in UiClip clip) => canvas.Mode == UiCanvasMode.Camera && _isUpright && clip.Draw.StencilLevel == 0;

    /// <summary>Notes that nothing behind a part of a panel need be drawn.</summary>
    private void AddHiddenArea(Rect box, in UiClip clip, DrawOrder order)
    {
        var area = PixelArea.Of(PixelsOf(Vector2.Max(box.Position, clip.Min), Vector2.Min(box.Position + box.Size, clip.Max)));
        // The outermost pixels may be covered only in part.
        area = new PixelArea(area.X + 1, area.Y + 1, area.Width - 2, area.Height - 2);
        if (!area.IsEmpty && area.Width * area.Height >= SmallestHiddenPixels)
            _list!.HiddenAreas.Add(new HiddenArea(area, order));
    }

    /// <summary>The pixels that a large opaque rectangle hides, so that nothing need be drawn behind it; empty for any other shape.</summary>
    private PixelArea OpaqueAreaOf(UiGraphic graphic, Rect box, in UiClip clip)
    {
        if (!CanHide(clip))
            return default;
        var min = Vector2.Max(box.Position, clip.Min);
        var max = Vector2.Min(box.Position + box.Size, clip.Max);
        var shareOfCanvas = (max - min) / canvas.UiRect.Rect.Size;
        if (shareOfCanvas.X * shareOfCanvas.Y < SmallestOccluderShare || !HidesItsBox(graphic))
            return default;
        return PixelArea.Of(PixelsOf(min, max));
    }

    /// <summary>An upright block cuts by its edges; any other shape draws itself into the stencil first.</summary>
    private int Cut(UiGraphic graphic, in Matrix4x4 toWorld, in Matrix4x4 toCanvas, Rect box, int clip, DrawOrder order)
    {
        var around = _clips[clip];
        var min = Vector2.Max(box.Position, around.Min);
        var max = Vector2.Min(box.Position + box.Size, around.Max);
        var draw = around.Draw;
        if (_isUpright && IsStraight(toCanvas) && graphic.IsPlainBlock)
        {
            draw = draw with { Area = PixelsOf(min, max) };
        }
        else if (_list != null)
        {
            // The mask's material may offset or scale its texture, whose transparent parts cut as well.
            var material = graphic.DrawnMaterial ?? UiMaterials.Standard;
            _batch.Add(ShapeOf(graphic), new UiPlacement(toWorld), Color.White, material, draw with { WritesStencil = true }, order);
            draw = draw with { StencilLevel = draw.StencilLevel + 1 };
        }

        _clips.Add(new UiClip(clip, min, max, graphic, draw));
        return _clips.Count - 1;
    }

    private Rect PixelsOf(Vector2 min, Vector2 max)
    {
        var toWorld = canvas.Transform.ToWorld;
        var low = Vector3.Transform(new Vector3(min, 0), toWorld);
        var high = Vector3.Transform(new Vector3(max, 0), toWorld);
        if (_camera != null)
        {
            low = _camera.WorldToScreen(low);
            high = _camera.WorldToScreen(high);
        }

        return Rect.FromCorners(new Vector2(low.X, low.Y), new Vector2(high.X, high.Y));
    }

    private static bool IsFlat(in Matrix4x4 matrix) =>
        MathF.Abs(matrix.M13) < 1e-4f && MathF.Abs(matrix.M23) < 1e-4f && MathF.Abs(matrix.M43) < 1e-2f;

    private static bool IsStraight(in Matrix4x4 matrix) =>
        MathF.Abs(matrix.M12) < 1e-4f && MathF.Abs(matrix.M21) < 1e-4f && IsFlat(matrix);
}
