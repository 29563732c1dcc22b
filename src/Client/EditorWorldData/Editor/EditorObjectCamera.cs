using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.EditorWorldData;

/// <summary>Places a camera and defines its movement.</summary>
public sealed class EditorObjectCamera : EditorObject
{
    /// <summary>The object that stands in for the player while a camera path is previewed. Not used at present.</summary>
    public SceneObject? TestObject;

    private Camera _camera = null!;

    public float Fov
    {
        get => _camera.FieldOfView;
        set => _camera.FieldOfView = value;
    }

    /// <summary>The near plane in x and the far plane in y.</summary>
    public Vector2 ClippingPlanes
    {
        get => new(_camera.NearPlane, _camera.FarPlane);
        set
        {
            _camera.NearPlane = value.X;
            _camera.FarPlane = value.Y;
        }
    }

    public float FollowDistance { get; set; } = 15;

    public CameraMode Mode { get; set; }

    [SerializeCondition(CameraMode.Path)]
    public EditorObjectCamera? CameraA { get; set; }

    [SerializeCondition(CameraMode.Path)]
    public EditorObjectCamera? CameraB { get; set; }

    [SerializeCondition(CameraMode.Spline)]
    public EditorObjectSpline? CameraSpline { get; set; }

    [SerializeCondition(CameraMode.Spline)]
    public EditorObjectSpline? TrackSpline { get; set; }

    [SerializeCondition(CameraMode.Spline)]
    public List<CameraNode> CameraNodes { get; set; } = [];

    [SerializeCondition(CameraMode.Spline)]
    public bool UseRotationNodes { get; set; } = true;

    [SerializeCondition(CameraMode.Spline)]
    public float TargetRadius { get; set; } = 0.01f;

    [SerializeCondition(CameraMode.Spline)]
    public float SlowDownRadius { get; set; } = 0.5f;

    [SerializeCondition(CameraMode.Spline)]
    public float MaxTrackSpeed { get; set; } = 2;

    [SerializeCondition(CameraMode.Spline)]
    public float MaxRotationSpeed { get; set; } = 1;

    public override Type GetRuntimeType() => typeof(RuntimeObjectCamera);

    public override bool ShouldSerialize(object? condition) => Mode.Equals(condition);

    /// <summary>Adds a node with the camera's present rotation and field of view; an index of -1 appends it. Not used at present.</summary>
    public void AddCameraNode(float splineTime, int insertAtIndex = -1)
    {
        var node = new CameraNode { SplineTime = splineTime, FieldOfView = Fov, Rotation = Transform.Rotation, IsDisplaying = true };
        CameraNodes.Insert(insertAtIndex == -1 ? CameraNodes.Count : insertAtIndex, node);
    }

    /// <summary>Draws nothing.</summary>
    protected override void DrawOwnShapes()
    {
    }

    protected override void Wake()
    {
        base.Wake();
        // The component only stores the lens settings.
        _camera = Get<Camera>() ?? SceneObject.Add<Camera>();
        _camera.Enabled = false;
    }

    protected override void EachFrame()
    {
        if (Mode != CameraMode.Path || CameraA == null || CameraB == null || TestObject == null)
            return;
        var start = CameraA.Transform.Position;
        var end = CameraB.Transform.Position;
        var along = Math.Clamp(MathHelper.GetClosestPositionOnLineSegmentToPoint(start, end, TestObject.Transform.Position), 0, 1);
        Transform.Position = Vector3.Lerp(start, end, along);
        Transform.Forward = Vector3.Lerp(CameraA.Transform.Forward, CameraB.Transform.Forward, along);
    }
}
