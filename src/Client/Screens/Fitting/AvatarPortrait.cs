using System;
using System.Linq;
using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Client.Screens.Fitting;

/// <summary>Photographs the head and the shoulders of a child, for its account and the world map.</summary>
public static class AvatarPortrait
{
    private const int Pixels = 512;
    private const float Distance = 2;
    private const float EyeHeight = 0.85f;

    /// <summary>What lies farther before or behind the head is not drawn.</summary>
    private const float Depth = 0.4f;

    /// <returns>A PNG file with a clear background.</returns>
    public static byte[] Take(Student student)
    {
        var film = new RenderTexture(Pixels, Pixels);
        Photograph(student, film);
        var print = new Texture(Pixels, Pixels);
        var before = Gpu.Target;
        Gpu.Target = film;
        Gpu.ReadPixels(print, new Rect(0, 0, Pixels, Pixels));
        Gpu.Target = before;
        var file = print.EncodePng();
        film.Destroy();
        print.Destroy();
        return file;
    }

    /// <summary>Draws the child, and nothing that stands around it, on a clear background.</summary>
    public static void Photograph(Student student, RenderTexture film)
    {
        var camera = new SceneObject("Portrait camera").Add<Camera>();
        camera.Enabled = false;
        camera.Transform.Position = student.Position + student.Direction * Distance + Vector3.UnitY * EyeHeight;
        camera.Transform.Rotation = student.Rotation * Rotations.FromEuler(0, 180, 0);
        camera.Target = film;
        camera.Clear = CameraClear.Color;
        camera.Background = Color.Clear;
        camera.FieldOfView = 30;
        camera.NearPlane = Distance - Depth;
        camera.FarPlane = Distance + Depth;
        camera.LayerMask = Layers.RenderTexture.ToMask();

        var figure = student.SceneObject.GetBelow<Renderer>().Select(static part => part.SceneObject).Distinct().ToArray();
        var layers = Array.ConvertAll(figure, static part => part.Layer);
        foreach (var part in figure)
            part.Layer = (int)Layers.RenderTexture;
        camera.Draw();
        foreach (var (i, part) in figure.Index())
            part.Layer = layers[i];
        camera.SceneObject.Destroy();
    }
}
