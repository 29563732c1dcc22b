using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Hit-tests UI elements in the order in which the last frame drew them.</summary>
/// <remarks>Off-screen captures do not count, and a canvas that was not drawn cannot be hit.</remarks>
internal sealed class UiHits
{
    private readonly List<Painted> _painted = [];
    private readonly List<UiHit> _found = [];

    /// <summary>Whether the frame is currently being rendered.</summary>
    public bool IsComposing { get; private set; }

    public void BeginPicture()
    {
        IsComposing = true;
        _painted.Clear();
    }

    public void EndPicture() => IsComposing = false;

    /// <summary>Notes that a camera has drawn a canvas: in front of what earlier cameras drew, and in its order among the camera's own.</summary>
    public void Remember(UiPainter painter, Camera? camera, DrawOrder order)
    {
        var place = _painted.Count - 1;
        while (place >= 0 && _painted[place].Painter != painter)
            place--;
        if (place >= 0)
            _painted.RemoveAt(place);
        place = _painted.Count;
        while (place > 0 && _painted[place - 1].Camera == camera && Covers(_painted[place - 1].Order, order))
            place--;
        _painted.Insert(place, new Painted(painter, camera, order));
    }

    /// <summary>The front-most element that takes the pointer there.</summary>
    public UiHit? FrontMost(Vector2 point)
    {
        _found.Clear();
        Search(point, _found, null, onlyFirst: true);
        return _found.Count > 0 ? _found[0] : null;
    }

    /// <summary>Adds all hits, front-most first; of one canvas only, if one is given.</summary>
    public void Collect(Vector2 point, List<UiHit> hits, UiCanvas? only) => Search(point, hits, only, onlyFirst: false);

    private void Search(Vector2 point, List<UiHit> hits, UiCanvas? only, bool onlyFirst)
    {
        for (var i = _painted.Count - 1; i >= 0; i--)
        {
            var painter = _painted[i].Painter;
            if (!painter.Canvas.IsLive)
                continue;
            var camera = painter.Canvas.ViewCamera;
            if (camera != null && !camera.PixelArea.Contains(point))
                continue;
            var ray = camera?.RayThrough(point) ?? UiRect.OverlayRay(point);
            if (painter.Canvas.UiRect.LocalPointOn(ray) is not { } onCanvas)
                continue;
            var first = hits.Count;
            for (var j = painter.Placed.Count - 1; j >= 0; j--)
            {
                var placed = painter.Placed[j];
                if (placed.IsFlat && !placed.Box.Contains(onCanvas) || PointOn(painter, placed, ray, only) is not { } hit)
                    continue;
                Insert(hits, first, new UiHit(placed.Graphic, placed.Graphic.Transform.PointToWorld(new Vector3(hit, 0)), placed.Order));
            }

            if (onlyFirst && hits.Count > first)
                return;
        }
    }

    /// <summary>Inserts a hit in order, because a nested canvas can be in front of elements drawn after it.</summary>
    private static void Insert(List<UiHit> hits, int first, UiHit hit)
    {
        var place = hits.Count;
        while (place > first && hits[place - 1].SortingOrder < hit.SortingOrder)
            place--;
        hits.Insert(place, hit);
    }

    private static bool Covers(DrawOrder one, DrawOrder other) =>
        one.SortingOrder != other.SortingOrder ? one.SortingOrder > other.SortingOrder : one.Distance < other.Distance;

    /// <summary>The nearest ray caster decides for its canvas and those inside that have none.</summary>
    private static bool TakesPointer(UiCanvas canvas)
    {
        for (var place = canvas.Transform; place != null; place = place.Parent)
        {
            if (place.UiRect?.OwnCanvas != null && place.SceneObject.Get<UiRayCaster>() is { } caster)
                return caster.IsLive;
        }

        return false;
    }

    /// <summary>Where the ray hits an element, in the element's own space, if the element takes the pointer there.</summary>
    private static Vector2? PointOn(UiPainter painter, in UiPlaced placed, in Ray ray, UiCanvas? only)
    {
        var graphic = placed.Graphic;
        if (!graphic.IsLive || !graphic.TakesPointer || graphic.UiRect.LocalPointOn(ray) is not { } point || !graphic.Covers(point))
            return null;
        var canvas = graphic.Canvas;
        if (canvas == null || only != null && canvas != only || !TakesPointer(canvas))
            return null;
        for (var clip = painter.Clips[placed.Clip]; clip.Mask != null; clip = painter.Clips[clip.Parent])
        {
            if (clip.Mask.UiRect.LocalPointOn(ray) is not { } onMask || !clip.Mask.Covers(onMask))
                return null;
        }

        return point;
    }

    private readonly record struct Painted(UiPainter Painter, Camera? Camera, DrawOrder Order);
}
