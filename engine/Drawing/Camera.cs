using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Renders the scene from its object's position, looking along the z axis. The object's scale is ignored.</summary>
public sealed class Camera : Component
{
    /// <summary>The least distance behind the camera, in metres, which avoids a division by zero.</summary>
    private const float MinMetresBehind = 1e-6f;

    /// <summary>The factor by which a point behind the camera is moved away from the middle of the viewport.</summary>
    private const float OutsideFactor = 1000;

    /// <summary>The oldest active camera whose object has the tag "MainCamera".</summary>
    public static Camera? Main => DrawingModule.Current.MainCamera;

    /// <summary>The position in the drawing order: cameras with a lower depth draw first. Of several with the same depth, the oldest one does.</summary>
    public float Depth { get; set; }

    /// <summary>The buffers that are cleared before the camera draws.</summary>
    public CameraClear Clear { get; set; }

    public Color Background { get; set; } = Color.Black;

    /// <summary>Whether the camera shows shadows. Only cameras that clear to the sky can.</summary>
    public bool DrawsShadows { get; set; } = true;

    /// <summary>The layers that are drawn, one bit each.</summary>
    public int LayerMask { get; set; } = -1;

    /// <summary>The layers whose colliders receive pointer events through this camera, as far as it also draws them.</summary>
    public int EventMask { get; set; } = -1;

    /// <summary>The part of the target that the camera fills, each side from 0 to 1.</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>The render target; null is the window.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>A point that no higher rigid object in front of it may hide, such as the player's face. Null if there is none.</summary>
    /// <remarks>A round hole with a soft edge is left out of whatever stands between it and the camera.</remarks>
    public Vector3? Focus { get; set; }

    public bool Orthographic { get; set; }

    /// <summary>Half the visible height of an orthographic camera, in metres.</summary>
    public float Size { get; set; } = 5;

    /// <summary>The vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    public float NearPlane { get; set; } = 0.3f;

    public float FarPlane { get; set; } = 1000;

    /// <summary>The viewport in pixels of the target.</summary>
    public Rect PixelArea
    {
        get
        {
            var size = Target != null ? new Vector2(Target.Width, Target.Height) : new Vector2(Window.Width, Window.Height);
            return new Rect(Viewport.Position * size, Viewport.Size * size);
        }
    }

    /// <summary>The aspect ratio: the width of the viewport divided by its height.</summary>
    public float Aspect
    {
        get
        {
            var area = PixelArea;
            return area.Height > 0 && area.Width > 0 ? area.Width / area.Height : 1;
        }
    }

    /// <summary>The matrix from world space to view space, in which x points right, y up and z forward.</summary>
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

    /// <summary>The matrix from view space to clip space, in which depth ranges from -1 to 1 as OpenGL expects.</summary>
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

            var height = 1 / HalfHeightAtOneMetre;
            return new Matrix4x4(
                height / Aspect, 0, 0, 0,
                0, height, 0, 0,
                0, 0, (FarPlane + NearPlane) / depth, 1,
                0, 0, -2 * FarPlane * NearPlane / depth, 0);
        }
    }

    /// <summary>Half the visible height of a perspective camera at a distance of one metre.</summary>
    public float HalfHeightAtOneMetre => HalfHeightFor(FieldOfView);

    /// <summary>Half the height that is visible at a distance of one metre with a vertical field of view in degrees.</summary>
    public static float HalfHeightFor(float fieldOfView) => MathF.Tan(fieldOfView * MathF.PI / 360);

    /// <summary>Converts a point in the world to viewport coordinates, which range from 0 to 1. Z becomes the distance in metres.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var inView = Vector3.Transform(point, View);
        var clip = Vector4.Transform(inView, Projection);
        // A point behind the camera must not be mirrored back into the viewport, so it is moved far outside.
        var w = clip.W > 0 ? clip.W : -Math.Max(-clip.W, MinMetresBehind) / OutsideFactor;
        return new Vector3(clip.X / w / 2 + 0.5f, clip.Y / w / 2 + 0.5f, inView.Z);
    }

    /// <summary>Converts viewport coordinates and a distance in metres (z) to a point in the world.</summary>
    public Vector3 ViewportToWorld(Vector3 point) => Transform.Position + Vector3.Transform(ViewportToView(point), Transform.Rotation);

    /// <summary>Converts a point in the world to pixels from the lower left. Z becomes the distance in metres.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var inViewport = WorldToViewport(point);
        var area = PixelArea;
        return new Vector3(area.X + inViewport.X * area.Width, area.Y + inViewport.Y * area.Height, inViewport.Z);
    }

    /// <summary>Converts pixels from the lower left and a distance in metres (z) to a point in the world.</summary>
    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(ScreenToViewport(point));

    /// <summary>Returns the ray that begins on the near plane and passes through a point of the screen.</summary>
    public Ray RayThrough(Vector2 point)
    {
        var from = ScreenToWorld(new Vector3(point, NearPlane));
        if (Orthographic)
            return new Ray(from, Transform.Forward);
        // Calculate the direction in view space, because far from the origin the difference of two points in the world is imprecise.
        var inView = ViewportToView(ScreenToViewport(new Vector3(point, 1)));
        return new Ray(from, Vector3.Normalize(Vector3.Transform(inView, Transform.Rotation)));
    }

    /// <summary>Draws into the target immediately, even if the camera is disabled.</summary>
    public void Draw() => Draw(null);

    /// <summary>Draws immediately, with a replacement shader for everything except UI and text.</summary>
    public void Draw(Shader? replacement) => DrawingModule.Current.Draw(this, replacement);

    internal override void OnActivated() => DrawingModule.Current.Cameras.Add(this);

    internal override void OnDeactivated() => DrawingModule.Current.Cameras.Remove(this);

    /// <summary>Converts viewport coordinates and a distance in metres (z) to a point in view space.</summary>
    private Vector3 ViewportToView(Vector3 point)
    {
        var halfHeight = Orthographic ? Size : point.Z * HalfHeightAtOneMetre;
        return new Vector3((point.X * 2 - 1) * halfHeight * Aspect, (point.Y * 2 - 1) * halfHeight, point.Z);
    }

    /// <summary>Converts pixels from the lower left to viewport coordinates. Z stays the same.</summary>
    private Vector3 ScreenToViewport(Vector3 point)
    {
        var area = PixelArea;
        return new Vector3((point.X - area.X) / area.Width, (point.Y - area.Y) / area.Height, point.Z);
    }
}
