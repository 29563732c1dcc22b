using System;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace Client.Physicals;

/// <summary>Draws single objects of the world, without their surroundings, for pictures in the UI.</summary>
public static class ObjectPicture
{
    private const float FieldOfViewDegrees = 30;

    /// <summary>The angle at which the camera looks down on the object.</summary>
    private const float ElevationDegrees = 14;

    /// <summary>The empty border of the picture, as a share of the object's size in it.</summary>
    private const float BorderShare = 0.12f;

    private const float NearestPlaneMetres = 0.01f;

    private static readonly Rect Everything = new(0, 0, 1, 1);

    /// <summary>Draws an object from the side on which the main camera is, on a transparent background.</summary>
    /// <param name="target">A square texture.</param>
    /// <returns>The square of the texture that the object fills, in UV coordinates.</returns>
    public static Rect Render(SceneObject thing, RenderTexture target)
    {
        if (FindBounds(thing) is not { } bounds)
            return Everything;
        var towardsCamera = GameCamera.GetMainCamera().Transform.Position - bounds.Centre;
        var radius = bounds.Size.Length() / 2;
        var distance = radius / MathF.Sin(float.DegreesToRadians(FieldOfViewDegrees / 2));
        var camera = CreateCamera(target, FieldOfViewDegrees);
        camera.Transform.Rotation = Rotations.FromEuler(ElevationDegrees, Yaw.Of(-towardsCamera), 0);
        camera.Transform.Position = bounds.Centre - camera.Transform.Forward * distance;
        camera.NearPlane = MathF.Max(NearestPlaneMetres, distance - 2 * radius);
        camera.FarPlane = distance + 2 * radius;
        DrawAlone(thing, camera);
        return FindContent(target);
    }

    /// <summary>Creates a camera for <see cref="DrawAlone"/>, with a transparent background.</summary>
    internal static Camera CreateCamera(RenderTexture target, float fieldOfViewDegrees)
    {
        var camera = new SceneObject("Picture camera").Add<Camera>();
        camera.Enabled = false;
        camera.Target = target;
        camera.Clear = CameraClear.Color;
        camera.Background = Color.Clear;
        camera.FieldOfView = fieldOfViewDegrees;
        camera.LayerMask = Layers.RenderTexture.ToMask();
        return camera;
    }

    /// <summary>Draws only this object, without its particles, and destroys the camera.</summary>
    internal static void DrawAlone(SceneObject thing, Camera camera)
    {
        var parts = thing.GetBelow<Transform>().ConvertAll(static part => part.SceneObject);
        parts.RemoveAll(static part => part.Get<ParticleSystem>() != null);
        var layers = parts.ConvertAll(static part => part.Layer);
        parts.ForEach(static part => part.Layer = (int)Layers.RenderTexture);
        camera.Draw();
        foreach (var (i, part) in parts.Index())
            part.Layer = layers[i];
        camera.SceneObject.Destroy();
    }

    /// <summary>Returns a copy of a picture whose pixels the program can read. The caller destroys it.</summary>
    internal static Texture Read(RenderTexture picture)
    {
        var copy = new Texture(picture.Width, picture.Height);
        var previousTarget = Gpu.Target;
        Gpu.Target = picture;
        Gpu.ReadPixels(copy, new Rect(0, 0, picture.Width, picture.Height));
        Gpu.Target = previousTarget;
        return copy;
    }

    /// <summary>Returns the bounds of an object's visible meshes; null if it has none.</summary>
    private static Bounds? FindBounds(SceneObject thing)
    {
        Bounds? all = null;
        foreach (var part in thing.GetBelow<Renderer>())
        {
            if (part is not ParticleSystem && part.Enabled)
                all = all?.With(part.Bounds) ?? part.Bounds;
        }

        return all;
    }

    /// <summary>Finds the square around everything that is at least half opaque, with a border.</summary>
    /// <remarks>The bounds of meshes are often much larger than what is visible.</remarks>
    private static Rect FindContent(RenderTexture picture)
    {
        var copy = Read(picture);
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        foreach (var (i, colour) in copy.GetPixels().Index())
        {
            if (colour.A < 0.5f)
                continue;
            var place = new Vector2(i % picture.Width, i / picture.Width);
            min = Vector2.Min(min, place);
            max = Vector2.Max(max, place);
        }

        copy.Destroy();
        if (min.X > max.X)
            return Everything;
        var size = float.Max(max.X - min.X, max.Y - min.Y) * (1 + 2 * BorderShare) / picture.Width;
        var middle = (min + max) / 2 / picture.Width;
        return new Rect(middle.X - size / 2, middle.Y - size / 2, size, size);
    }
}
