using System.Numerics;
using Client.Physicals;
using GameEngine;

namespace Client.Screens.Fitting;

/// <summary>Renders portraits of avatars for the account and the world map.</summary>
public static class AvatarPortrait
{
    private const int SizePixels = 512;
    private const float CameraDistanceMetres = 2;
    private const float EyeHeightMetres = 0.85f;
    private const float FieldOfViewDegrees = 30;

    /// <summary>The distance in front of the avatar and behind it beyond which nothing is drawn.</summary>
    private const float DepthMetres = 0.4f;

    /// <summary>Renders a portrait, and returns it as a PNG file with a transparent background.</summary>
    public static byte[] CreatePng(Student student)
    {
        var target = new RenderTexture(SizePixels, SizePixels);
        Render(student, target);
        var image = ObjectPicture.Read(target);
        var png = image.EncodePng();
        target.Destroy();
        image.Destroy();
        return png;
    }

    /// <summary>Draws an avatar, without its surroundings, on a transparent background.</summary>
    public static void Render(Student student, RenderTexture target)
    {
        var camera = ObjectPicture.CreateCamera(target, FieldOfViewDegrees);
        camera.Transform.Position = student.Position + student.Direction * CameraDistanceMetres + Vector3.UnitY * EyeHeightMetres;
        camera.Transform.Rotation = student.Rotation * Rotations.FromEuler(0, 180, 0);
        camera.NearPlane = CameraDistanceMetres - DepthMetres;
        camera.FarPlane = CameraDistanceMetres + DepthMetres;
        ObjectPicture.DrawAlone(student.SceneObject, camera);
    }
}
