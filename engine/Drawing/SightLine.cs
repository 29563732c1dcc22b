using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds out whether solid meshes stand between a camera and a point.</summary>
internal static class SightLine
{
    public static bool IsClear(Camera camera, Vector3 point, ReadOnlySpan<SceneObject> ignored)
    {
        var eye = camera.Transform.Position;
        // The direction is as long as the line, so that the range is 1.
        var line = new Ray(eye, point - eye);
        var boxProbe = new BoxProbe(line.Origin, line.Direction);
        var renderers = DrawingModule.Current.Renderers;
        for (var i = 0; i < renderers.Count; i++)
        {
            if (renderers[i] is MeshRenderer { SharedMesh: { } mesh } renderer && boxProbe.Intersects(renderer.Bounds, 1) && IsSolid(renderer)
                && renderer.SceneObject.IsInLayers(camera.LayerMask) && renderer.IsInReachOf(eye) && !IsBelowAny(renderer, ignored)
                && IsCrossed(mesh, renderer.Transform, line))
            {
                return false;
            }
        }

        return true;
    }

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
