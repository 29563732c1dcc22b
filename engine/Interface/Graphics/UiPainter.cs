using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Draws the elements of a root canvas in hierarchy order, and records their positions for hit testing.</summary>
internal sealed partial class UiPainter(UiCanvas canvas) : IDrawSource
{
    /// <summary>The dot product of two rotations from which on they count as the same.</summary>
    private const float SameRotationDot = 0.999999f;

    /// <summary>The rise or skew for each unit of an element's length that is too small to see.</summary>
    private const float InvisibleSlope = 1e-4f;

    /// <summary>The distance from the plane of the canvas that is too small to see, in canvas units.</summary>
    private const float InvisibleOffset = 1e-2f;

    private readonly UiBatch _batch = new();

    /// <summary>The clips of a drawing that does not record its elements.</summary>
    private readonly List<UiClip> _otherClips = [];

    /// <summary>The clips of the current drawing.</summary>
    private List<UiClip> _clips = [];

    private Matrix4x4 _toCanvas;
    private Camera? _camera;
    private DrawList? _list;
    private bool _records;
    private bool _isUpright;

    // The combined settings of all groups around the current element.
    private float _alpha;
    private bool _takesPointer;

    /// <summary>The elements of the last rendered frame that no group or mask keeps from the pointer, even transparent ones, in hierarchy order.</summary>
    public List<DrawnElement> DrawnElements { get; } = [];

    /// <summary>The clips of the <see cref="DrawnElements"/>.</summary>
    public List<UiClip> Clips { get; } = [];

    public UiCanvas Canvas => canvas;

    void IDrawSource.Collect(Camera camera, DrawList list) => PaintFor(camera, list);

    /// <summary>Draws the canvas for a camera, if the camera sees it.</summary>
    /// <param name="camera">The camera that is being rendered.</param>
    /// <param name="list">Receives the draw calls; null to only record the elements for hit testing.</param>
    public void PaintFor(Camera camera, DrawList? list)
    {
        var records = InterfaceModule.Current.HitTester.IsRendering && camera == canvas.ViewCamera;
        if (canvas.IsSeenBy(camera) && canvas.Root == canvas && (records || list != null))
            Paint(camera, list, records);
    }

    /// <summary>Draws all elements of the canvas.</summary>
    /// <param name="camera">The camera that is being rendered; null for the overlay.</param>
    /// <param name="list">Receives the draw calls, or null.</param>
    /// <param name="records">Whether to record the elements for hit testing.</param>
    public void Paint(Camera? camera, DrawList? list, bool records)
    {
        if (!Matrix4x4.Invert(canvas.Transform.ToWorld, out _toCanvas))
            return;
        _camera = camera;
        _records = records;
        // The product is 1 or -1 if the camera and the canvas have the same rotation.
        _isUpright = camera == null || MathF.Abs(Quaternion.Dot(camera.Transform.Rotation, canvas.Transform.Rotation)) > SameRotationDot;
        _clips = records ? Clips : _otherClips;
        _clips.Clear();
        _clips.Add(CanvasClip());
        if (records)
            DrawnElements.Clear();
        _list = list;
        if (list != null)
            _batch.Begin(list, ignoresDepth: canvas.Mode != UiCanvasMode.World);
        var distance = camera == null ? 0 : Vector3.Dot(canvas.Transform.Position - camera.Transform.Position, camera.Transform.Forward);
        var order = new DrawOrder(canvas.SortingOrder, UiMaterials.Queue, distance);
        _alpha = 1;
        _takesPointer = true;
        DrawSubtree(canvas.Transform, 0, order);
        if (records)
            InterfaceModule.Current.HitTester.AddCanvas(this, camera, order);
        if (list != null)
            _batch.Flush();
    }

    /// <summary>Returns the outermost clip: the whole canvas, or none for a canvas in the world, which has no edge.</summary>
    private UiClip CanvasClip()
    {
        if (canvas.Mode == UiCanvasMode.World)
            return new UiClip(-1, new Vector2(float.MinValue), new Vector2(float.MaxValue), null, default);
        var area = canvas.UiRect.Rect;
        return new UiClip(-1, area.Position, area.Position + area.Size, null, default);
    }

    private void DrawSubtree(Transform transform, int clip, DrawOrder order)
    {
        if (transform.UiRect?.Group is not { } group)
        {
            DrawWithChildren(transform, clip, order);
            return;
        }

        var outerAlpha = _alpha;
        var outerTakesPointer = _takesPointer;
        _alpha *= group.Alpha;
        _takesPointer &= group.TakesPointer;
        DrawWithChildren(transform, clip, order);
        _alpha = outerAlpha;
        _takesPointer = outerTakesPointer;
    }

    private void DrawWithChildren(Transform transform, int clip, DrawOrder order)
    {
        if (transform.UiRect is { } rect)
        {
            if (rect.OwnCanvas is { } nested && nested != canvas)
            {
                if (!nested.IsLive)
                    return;
                if (nested.SortingOrder != 0)
                    order = order with { SortingOrder = nested.SortingOrder };
            }

            if (rect.Graphic is { } graphic && !DrawAndEnterMask(graphic, rect.Mask, ref clip, order))
                return;
        }

        if (_list != null)
            DrawRenderers(transform.SceneObject, clip, order);

        for (var i = 0; i < transform.ChildCount; i++)
        {
            var child = transform.Child(i);
            if (child.SceneObject.Active)
                DrawSubtree(child, clip, order);
        }
    }

    /// <summary>Draws an object's sprites, meshes and world texts among the elements, unless they have a sorting order of their own.</summary>
    private void DrawRenderers(SceneObject sceneObject, int clip, DrawOrder order)
    {
        if (_camera == null || !sceneObject.IsInLayers(_camera.LayerMask))
            return;
        var components = sceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Renderer { IsLive: true } renderer)
                continue;
            _batch.Flush();
            _list!.AddRenderer(renderer, renderer.SortingOrder != 0 ? order with { SortingOrder = renderer.SortingOrder } : order, _clips[clip].Draw);
        }
    }

    /// <summary>Draws and records an element, and adds its mask to the clip.</summary>
    /// <returns>False if the mask hides all children.</returns>
    private bool DrawAndEnterMask(UiGraphic graphic, UiMask? mask, ref int clip, DrawOrder order)
    {
        var toWorld = graphic.Transform.ToWorld;
        var toCanvas = toWorld * _toCanvas;
        var box = TransformedBounds.Of(graphic.UiRect.Rect, toCanvas);
        if (_records && _takesPointer && _clips[clip].Overlaps(box))
            DrawnElements.Add(new DrawnElement(graphic, clip, box, order.SortingOrder, IsFlat(toCanvas)));
        var isInLayers = _camera == null || graphic.SceneObject.IsInLayers(_camera.LayerMask);
        if (_list != null && isInLayers && (mask == null || mask.ShowsGraphic) && MayBeVisible(graphic, toCanvas, clip))
            Draw(graphic, toWorld, toCanvas, clip, order);
        if (mask == null)
            return true;
        clip = AddMask(graphic, toWorld, toCanvas, box, clip, order);
        return !_clips[clip].IsEmpty;
    }

    /// <summary>Whether an element can be in view. Texts outside it are not laid out yet, because a long list would take too long to appear.</summary>
    private bool MayBeVisible(UiGraphic graphic, in Matrix4x4 toCanvas, int clip)
    {
        if (!graphic.Shape.IsStale || graphic.MaxOverhang is not { } overhang)
            return true;
        var area = graphic.UiRect.Rect;
        var extended = new Rect(area.X - overhang, area.Y - overhang, area.Width + 2 * overhang, area.Height + 2 * overhang);
        return _clips[clip].Overlaps(TransformedBounds.Of(extended, toCanvas));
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
        var box = TransformedBounds.Of(shape.Box, toCanvas);
        if (!_clips[clip].Overlaps(box))
            return;

        var material = graphic.DrawnMaterial ?? UiMaterials.Standard;
        var opaqueArea = default(PixelArea);
        if (tint.A >= 1 && material == UiMaterials.Standard && IsStraight(toCanvas) && CanHide(_clips[clip]))
        {
            opaqueArea = OpaqueAreaOf(graphic, box, _clips[clip]);
            // Areas that are added after an element are in front of it, so its own must be added first.
            AddHiddenAreas(graphic, toCanvas, _clips[clip], order);
        }

        _batch.Add(shape, new UiPlacement(toWorld, IsFlat(toCanvas) ? box : null, opaqueArea), tint, material, _clips[clip].Draw, order);
    }

    /// <summary>Adds the clip of a mask, and returns its index. An upright rectangle clips by its edges, and any other shape by the stencil.</summary>
    private int AddMask(UiGraphic graphic, in Matrix4x4 toWorld, in Matrix4x4 toCanvas, Rect box, int clip, DrawOrder order)
    {
        var outer = _clips[clip];
        var min = Vector2.Max(box.Position, outer.Min);
        var max = Vector2.Min(box.Position + box.Size, outer.Max);
        var draw = outer.Draw;
        if (_isUpright && IsStraight(toCanvas) && graphic.FillsRectangle)
        {
            draw = draw with { Area = PixelsOf(min, max) };
        }
        else if (_list != null)
        {
            // Use the mask's own material, which may offset or scale its texture, because transparent parts clip too.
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

    /// <summary>Whether an element lies in the plane of the canvas.</summary>
    private static bool IsFlat(in Matrix4x4 matrix) =>
        MathF.Abs(matrix.M13) < InvisibleSlope && MathF.Abs(matrix.M23) < InvisibleSlope && MathF.Abs(matrix.M43) < InvisibleOffset;

    /// <summary>Whether an element lies in the plane of the canvas, with its edges parallel to those of the canvas.</summary>
    private static bool IsStraight(in Matrix4x4 matrix) =>
        MathF.Abs(matrix.M12) < InvisibleSlope && MathF.Abs(matrix.M21) < InvisibleSlope && IsFlat(matrix);
}
