using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.EditorWorldData;

/// <summary>The position, lens and movement of a camera.</summary>
public sealed class RuntimeObjectCamera : RuntimeObject
{
    public RuntimeObjectCamera()
    {
    }

    /// <summary>Copies a camera and shares its transform.</summary>
    /// <remarks>Do not use it for path and spline cameras, because it does not copy their ends and speeds.</remarks>
    public RuntimeObjectCamera(RuntimeObjectCamera cameraObject) : base(cameraObject)
    {
        FollowDistance = cameraObject.FollowDistance;
        Fov = cameraObject.Fov;
        Mode = cameraObject.Mode;
        CameraSpline = cameraObject.CameraSpline;
        TrackSpline = cameraObject.TrackSpline;
        CameraNodes = cameraObject.CameraNodes;
        UseRotationNodes = cameraObject.UseRotationNodes;
        ClippingPlanes = cameraObject.ClippingPlanes;
    }

    public float FollowDistance { get; set; }

    /// <summary>The field of view, in degrees.</summary>
    public float Fov { get; set; }

    public CameraMode Mode { get; set; }

    /// <summary>One end of the line along which the camera moves in <see cref="CameraMode.Path"/> mode.</summary>
    public RuntimeObjectCamera? CameraA { get; set; }

    public RuntimeObjectCamera? CameraB { get; set; }

    /// <summary>The spline that the camera follows in <see cref="CameraMode.Spline"/> mode.</summary>
    public RuntimeObjectSpline? CameraSpline { get; set; }

    /// <summary>The spline on which the player's progress is measured, if not on <see cref="CameraSpline"/>.</summary>
    public RuntimeObjectSpline? TrackSpline { get; set; }

    /// <summary>The rotations and fields of view along the spline, in ascending order of spline time.</summary>
    public List<CameraNode>? CameraNodes { get; set; }

    public bool UseRotationNodes { get; set; }

    /// <summary>In <see cref="CameraMode.Spline"/> mode, the distance to its goal at which the camera stops.</summary>
    public float TargetRadius { get; set; }

    /// <summary>In <see cref="CameraMode.Spline"/> mode, the distance to its goal at which the camera starts to slow down.</summary>
    public float SlowDownRadius { get; set; }

    public float MaxTrackSpeed { get; set; }

    public float MaxRotationSpeed { get; set; }

    /// <summary>The near plane in x and the far plane in y.</summary>
    public Vector2 ClippingPlanes { get; set; } = new(0.2f, 1000);

    /// <summary>Interpolates rotation and field of view between the nodes around a spline time. Not used at present: no area has a spline camera.</summary>
    public static CameraData GetCameraData(List<CameraNode> cameraNodes, Camera camera, float time)
    {
        var data = new CameraData { Rotation = Quaternion.Identity, FOV = camera.FieldOfView, NearPlane = camera.NearPlane, FarPlane = camera.FarPlane };
        if (cameraNodes.Count == 0)
            return data;
        var index = 0;
        while (index + 1 < cameraNodes.Count && time >= cameraNodes[index + 1].SplineTime)
            index++;
        var from = cameraNodes[index];
        var to = cameraNodes[Math.Min(index + 1, cameraNodes.Count - 1)];
        var length = to.SplineTime - from.SplineTime;
        var share = length > 0 ? Math.Clamp((time - from.SplineTime) / length, 0, 1) : 0;
        data.Rotation = Quaternion.Slerp(from.Rotation, to.Rotation, share);
        data.FOV = from.FieldOfView + (to.FieldOfView - from.FieldOfView) * share;
        return data;
    }
}
