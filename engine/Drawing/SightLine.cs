using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds out what stands between a camera and a point.</summary>
internal static class SightLine
{
    /// <summary>Whether no solid mesh crosses the line.</summary>
    /// <param name="countsFigures">Whether skinned meshes in their present pose count too.</param>
    public static bool IsClear(Camera camera, Vector3 point, ReadOnlySpan<SceneObject> ignored, bool countsFigures)
    {
        var line = LineTo(camera, point);
        var eye = line.Origin;
        var boxProbe = new BoxProbe(line.Origin, line.Direction);
        var renderers = DrawingModule.Current.Renderers;
        for (var i = 0; i < renderers.Count; i++)
        {
            var renderer = renderers[i];
            if ((renderer is MeshRenderer || (countsFigures && renderer is SkinnedMeshRenderer)) && MayCross(boxProbe, renderer)
                && renderer.SceneObject.IsInLayers(camera.LayerMask) && renderer.IsInReachOf(eye) && !IsBelowAny(renderer, ignored)
                && IsCrossed(renderer, line))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Whether an object, or anything below it, crosses the line with a solid mesh, a posed figure or an opaque part of a picture.</summary>
    public static bool IsCrossedBy(Camera camera, Vector3 point, SceneObject thing)
    {
        var line = LineTo(camera, point);
        var boxProbe = new BoxProbe(line.Origin, line.Direction);
        var renderers = DrawingModule.Current.Renderers;
        for (var i = 0; i < renderers.Count; i++)
        {
            var renderer = renderers[i];
            if (MayCross(boxProbe, renderer) && renderer.Transform.IsWithin(thing.Transform) && renderer.SceneObject.IsInLayers(camera.LayerMask)
                && IsCrossed(renderer, line))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Returns a ray that reaches the point at a distance of 1.</summary>
    private static Ray LineTo(Camera camera, Vector3 point) => new(camera.Transform.Position, point - camera.Transform.Position);

    /// <summary>
    /// Whether a line touches the bounds of a renderer. Always true for figures: an animation can move them out of their bounds, so they test the bounds of
    /// their pose themselves.
    /// </summary>
    private static bool MayCross(in BoxProbe line, Renderer renderer) => renderer is SkinnedMeshRenderer || line.Intersects(renderer.Bounds, 1);

    private static bool IsCrossed(Renderer renderer, in Ray line) => renderer switch
    {
        MeshRenderer { SharedMesh: { } mesh } solid => IsSolid(solid) && IsCrossed(mesh, solid.Transform, line),
        SkinnedMeshRenderer figure => figure.IsCrossedBy(line),
        SpriteRenderer picture => picture.IsCrossedBy(line),
        _ => false,
    };

    private static bool IsSolid(MeshRenderer renderer) =>
        renderer.Claimant == null && renderer.SharedMaterial is { } material && DrawList.IsOpaqueQueue(material.Queue);

    private static bool IsBelowAny(Renderer renderer, ReadOnlySpan<SceneObject> parents)
    {
        foreach (var parent in parents)
        {
            if (renderer.Transform.IsWithin(parent.Transform))
                return true;
        }

        return false;
    }

    private static bool IsCrossed(Mesh mesh, Transform transform, in Ray line)
    {
        if (!Matrix4x4.Invert(transform.ToWorld, out var toLocal))
            return false;
        var local = line.Transformed(toLocal);
        return TriangleTree.Of(mesh).Cast(local.Origin, local.Direction, 1, out _, out _);
    }
}
