using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds the UI elements under a screen point, front-most first, as the last frame drew them.</summary>
/// <remarks>A canvas cannot be hit if the last frame drew it neither as an overlay nor for its <see cref="UiCanvas.ViewCamera"/>.</remarks>
internal sealed class UiHitTester
{
    private readonly List<DrawnCanvas> _canvases = [];
    private readonly List<UiHit> _found = [];

    /// <summary>Whether the frame is currently being rendered.</summary>
    public bool IsRendering { get; private set; }

    public void BeginFrame()
    {
        IsRendering = true;
        _canvases.Clear();
    }

    public void EndFrame() => IsRendering = false;

    /// <summary>Records that a camera has drawn a canvas. It is in front of the canvases of earlier cameras, and sorted among those of its own.</summary>
    public void AddCanvas(UiPainter painter, Camera? camera, DrawOrder order)
    {
        var index = _canvases.Count - 1;
        while (index >= 0 && _canvases[index].Painter != painter)
            index--;
        if (index >= 0)
            _canvases.RemoveAt(index);
        index = _canvases.Count;
        while (index > 0 && _canvases[index - 1].Camera == camera && IsInFront(_canvases[index - 1].Order, order))
            index--;
        _canvases.Insert(index, new DrawnCanvas(painter, camera, order));
    }

    /// <summary>Returns the front-most element that the pointer hits at a screen point, or null.</summary>
    public UiHit? FrontMost(Vector2 point)
    {
        _found.Clear();
        Search(point, _found, null, stopsAfterHit: true);
        return _found.Count > 0 ? _found[0] : null;
    }

    /// <summary>Adds all hits at a screen point, front-most first.</summary>
    /// <param name="point">The screen point.</param>
    /// <param name="hits">The list to which the hits are added.</param>
    /// <param name="only">The only canvas whose elements count, or null for all canvases.</param>
    public void Collect(Vector2 point, List<UiHit> hits, UiCanvas? only) => Search(point, hits, only, stopsAfterHit: false);

    private void Search(Vector2 point, List<UiHit> hits, UiCanvas? only, bool stopsAfterHit)
    {
        for (var i = _canvases.Count - 1; i >= 0; i--)
        {
            var painter = _canvases[i].Painter;
            if (!painter.Canvas.IsLive)
                continue;
            var camera = painter.Canvas.ViewCamera;
            if (camera != null && !camera.PixelArea.Contains(point))
                continue;
            var ray = camera?.RayThrough(point) ?? UiRect.OverlayRay(point);
            if (painter.Canvas.UiRect.LocalPointOn(ray) is not { } onCanvas)
                continue;
            var first = hits.Count;
            for (var j = painter.DrawnElements.Count - 1; j >= 0; j--)
            {
                var element = painter.DrawnElements[j];
                if (element.IsFlat && !element.Box.Contains(onCanvas))
                    continue;
                if (IsHit(painter, element, ray, only))
                    Insert(hits, first, new UiHit(element.Graphic, element.Order));
            }

            if (stopsAfterHit && hits.Count > first)
                return;
        }
    }

    /// <summary>Inserts a hit by sorting order, because a nested canvas can be in front of elements that follow it in the hierarchy.</summary>
    private static void Insert(List<UiHit> hits, int first, UiHit hit)
    {
        var index = hits.Count;
        while (index > first && hits[index - 1].SortingOrder < hit.SortingOrder)
            index--;
        hits.Insert(index, hit);
    }

    private static bool IsInFront(DrawOrder one, DrawOrder other) =>
        one.SortingOrder != other.SortingOrder ? one.SortingOrder > other.SortingOrder : one.Distance < other.Distance;

    /// <summary>Whether the nearest ray caster on this canvas or one around it is active.</summary>
    private static bool HasActiveRayCaster(UiCanvas canvas)
    {
        for (var transform = canvas.Transform; transform != null; transform = transform.Parent)
        {
            if (transform.UiRect?.OwnCanvas != null && transform.SceneObject.Get<UiRayCaster>() is { } caster)
                return caster.IsLive;
        }

        return false;
    }

    /// <summary>Whether the pointer hits an element with a ray.</summary>
    private static bool IsHit(UiPainter painter, in DrawnElement element, in Ray ray, UiCanvas? only)
    {
        var graphic = element.Graphic;
        if (!graphic.IsLive || !graphic.TakesPointer || graphic.UiRect.LocalPointOn(ray) is not { } point || !graphic.Covers(point))
            return false;
        var canvas = graphic.Canvas;
        if (canvas == null || (only != null && canvas != only) || !HasActiveRayCaster(canvas))
            return false;
        for (var clip = painter.Clips[element.Clip]; clip.Mask != null; clip = painter.Clips[clip.Parent])
        {
            if (clip.Mask.UiRect.LocalPointOn(ray) is not { } onMask || !clip.Mask.Covers(onMask))
                return false;
        }

        return true;
    }

    private readonly record struct DrawnCanvas(UiPainter Painter, Camera? Camera, DrawOrder Order);
}
