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

    /// <summary>The rotation that faces the main camera, in which the avatar is lit as the child knows it.</summary>
    private static readonly Quaternion FacingTheLight = Rotations.FromEuler(0, 180, 0);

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
        var avatar = student.SceneObject.Transform;
        var rotation = avatar.Rotation;
        avatar.Rotation = FacingTheLight;
        var camera = ObjectPicture.CreateCamera(target, FieldOfViewDegrees);
        camera.Transform.Position = avatar.Position + avatar.Forward * CameraDistanceMetres + Vector3.UnitY * EyeHeightMetres;
        camera.NearPlane = CameraDistanceMetres - DepthMetres;
        camera.FarPlane = CameraDistanceMetres + DepthMetres;
        ObjectPicture.DrawAlone(student.SceneObject, camera);
        avatar.Rotation = rotation;
    }
}
