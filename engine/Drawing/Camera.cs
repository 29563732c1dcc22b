using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Renders the scene from its object's position, looking along the z axis. The object's scale is ignored.</summary>
public sealed class Camera : Component
{
    /// <summary>Cameras draw from the lowest depth to the highest, and in order of creation where it is equal.</summary>
    public float Depth { get; set; }

    public CameraClear Clear { get; set; }

    public Color Background { get; set; } = Color.Black;

    /// <summary>Whether the sun casts shadows in the picture. Only cameras that clear to the sky have shadows at all.</summary>
    public bool DrawsShadows { get; set; } = true;

    /// <summary>The layers that are drawn, one bit each.</summary>
    public int LayerMask { get; set; } = -1;

    /// <summary>The layers whose colliders receive pointer events through this camera.</summary>
    public int EventMask { get; set; } = -1;

    /// <summary>The part of the target that the camera fills, each side from 0 to 1.</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>The render target; null is the window.</summary>
    public RenderTexture? Target { get; set; }

    public bool Orthographic { get; set; }

    /// <summary>Half the visible height of an orthographic camera, in metres.</summary>
    public float Size { get; set; } = 5;

    /// <summary>The vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public float NearPlane { get; set; } = 0.3f;

    public float FarPlane { get; set; } = 1000;

    /// <summary>The camera of the first scene that is tagged "MainCamera".</summary>
    public static Camera? Main => DrawingModule.Current.MainCamera;

    /// <summary>The viewport in pixels of the target.</summary>
    public Rect PixelArea
    {
        get
        {
            var size = Target != null ? new Vector2(Target.Width, Target.Height) : new Vector2(Window.Width, Window.Height);
            return new Rect(Viewport.Position * size, Viewport.Size * size);
        }
    }

    public float Aspect
    {
        get
        {
            var area = PixelArea;
            return area.Height > 0 && area.Width > 0 ? area.Width / area.Height : 1;
        }
    }

    /// <summary>From the world to the camera: x right, y up, z forward.</summary>
    public Matrix4x4 View
    {
        get
        {
            var pose = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            pose.Translation = Transform.Position;
            Matrix4x4.Invert(pose, out var view);
            return view;
        }
    }

    /// <summary>From the camera to clip space, with depth from -1 to 1 as OpenGL wants it.</summary>
    public Matrix4x4 Projection
    {
        get
        {
            var depth = FarPlane - NearPlane;
            if (Orthographic)
            {
                return new Matrix4x4(
                    1 / (Size * Aspect), 0, 0, 0,
                    0, 1 / Size, 0, 0,
                    0, 0, 2 / depth, 0,
                    0, 0, -(FarPlane + NearPlane) / depth, 1);
            }

            var height = 1 / MathF.Tan(FieldOfView * MathF.PI / 360);
            return new Matrix4x4(
                height / Aspect, 0, 0, 0,
                0, height, 0, 0,
                0, 0, (FarPlane + NearPlane) / depth, 1,
                0, 0, -2 * FarPlane * NearPlane / depth, 0);
        }
    }

    /// <summary>A point of the world in the viewport, from 0 to 1 across it; z is the distance in metres.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = Vector3.Transform(point, View);
        var clip = Vector4.Transform(seen, Projection);
        // A point behind the camera must not be mirrored back into the viewport.
        var w = clip.W > 0 ? clip.W : -Math.Max(-clip.W, 1e-6f) * 1e-3f;
        return new Vector3(clip.X / w / 2 + 0.5f, clip.Y / w / 2 + 0.5f, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 point)
    {
        var half = Orthographic ? Size : point.Z * MathF.Tan(FieldOfView * MathF.PI / 360);
        var local = new Vector3((point.X * 2 - 1) * half * Aspect, (point.Y * 2 - 1) * half, point.Z);
        return Transform.Position + Vector3.Transform(local, Transform.Rotation);
    }

    /// <summary>A point of the world in pixels from the lower left; z is the distance in metres.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var seen = WorldToViewport(point);
        var area = PixelArea;
        return new Vector3(area.X + seen.X * area.Width, area.Y + seen.Y * area.Height, seen.Z);
    }

    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(ScreenToViewport(point));

    public Vector3 ScreenToViewport(Vector3 point)
    {
        var area = PixelArea;
        return new Vector3((point.X - area.X) / area.Width, (point.Y - area.Y) / area.Height, point.Z);
    }

    /// <summary>The ray from the near plane through a point of the screen.</summary>
    public Ray RayThrough(Vector2 point)
    {
        var from = ScreenToWorld(new Vector3(point, NearPlane));
        if (Orthographic)
            return new Ray(from, Transform.Forward);
        // The direction is rotated directly, because far from the origin the difference of two points loses precision.
        var seen = ScreenToViewport(new Vector3(point, 1));
        var slope = MathF.Tan(FieldOfView * MathF.PI / 360);
        var local = new Vector3((seen.X * 2 - 1) * slope * Aspect, (seen.Y * 2 - 1) * slope, 1);
        return new Ray(from, Vector3.Normalize(Vector3.Transform(local, Transform.Rotation)));
    }

    /// <summary>Draws into the target now, even if the camera is disabled.</summary>
    public void Draw() => Draw(null);

    /// <summary>Draws now with a replacement shader for everything except UI and text.</summary>
    public void Draw(Shader? replacement) => DrawingModule.Current.Draw(this, replacement);

    internal override void OnActivated() => DrawingModule.Current.Cameras.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Cameras.Remove(this);
}
