using System;
using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine.Splines;
using Tech.Flow;
using Tech.General;

namespace Client.CameraControllers;

/// <summary>Moves a camera along a spline beside the game camera's target, and slightly ahead of it while it walks. Not used at present.</summary>
public sealed class FollowSpline : CameraController
{
    private const int AccumulationBufferSize = 10;

    /// <summary>The target counts as moving if its oldest and latest positions are at least this far apart, in metres.</summary>
    private const float ConsiderPlayerMovedAfterDistance = 0.15f;

    /// <summary>The distance by which the camera moves ahead of the target, in metres of the target's track.</summary>
    private const float MaxLookAheadLength = 1.5f;

    /// <summary>The number of passes in a search for the nearest point of the track.</summary>
    private const int SearchPasses = 5;

    /// <summary>The initial step size of the first search, which covers the whole track. The length of the track is 1.</summary>
    private const float FirstSearchStep = 0.05f;

    /// <summary>The initial step size of all later searches.</summary>
    private const float SearchStep = 0.0005f;

    /// <summary>The part of the track that later searches cover.</summary>
    private const float SearchRange = 0.2f;

    /// <summary>The direction of the target changes only if it has moved at least this far on the track, whose length is 1.</summary>
    private const float MinProgress = 0.001f;

    private readonly BezierSpline _cameraSpline;

    /// <summary>The spline on which the target's progress is measured.</summary>
    private readonly BezierSpline _track;

    /// <summary>The latest positions of the target, in a ring buffer.</summary>
    private readonly Vector3[] _movementAccumulationBuffer = new Vector3[AccumulationBufferSize];

    private readonly float _maxLookAheadTime;
    private int _accumulationBufferIndex;
    private bool _hasStarted;
    private bool _movingForwards;
    private float _time;

    /// <summary>The goal of the camera's own movement on its spline, which is not the position of the followed target.</summary>
    private Vector3 _targetPosition;

    private Vector3 _position;
    private Quaternion _targetRotation;
    private Quaternion _rotation;
    private float _fieldOfView;
    private float _nearPlane;
    private float _farPlane;

    public FollowSpline(RuntimeObjectCamera cameraData) : base(cameraData)
    {
        Assert.NotNull(cameraData.CameraSpline?.Spline, "You must set a spline for this RuntimeObjectCamera to use the FollowSpline Controller!");
        _cameraSpline = cameraData.CameraSpline.Spline;
        var track = cameraData.TrackSpline?.Spline;
        _track = track ?? _cameraSpline;
        _maxLookAheadTime = track == null ? 0 : MaxLookAheadLength / track.GetLength();
    }

    public override void Update()
    {
        if (_hasStarted)
            Follow();
        else
            Start();
    }

    public override Vector3 GetPosition() => _position;

    public override Quaternion GetRotation() => _rotation;

    public override float GetFOV() => _fieldOfView;

    public override float GetNearPlane() => _nearPlane;

    public override float GetFarPlane() => _farPlane;

    private void Start()
    {
        Array.Fill(_movementAccumulationBuffer, _camera.TargetPosition);
        _time = _track.FindTime(_camera.TargetPosition, SearchPasses, FirstSearchStep);
        _targetPosition = _cameraSpline.GetUniformDataPoint(_time).Position;
        _position = _targetPosition;
        Aim();
        _rotation = _targetRotation;
        _hasStarted = true;
    }

    private void Follow()
    {
        var before = _time;
        _time = _track.FindTime(_camera.TargetPosition, SearchPasses, SearchStep, _time - SearchRange / 2, SearchRange);
        if (Math.Abs(_time - before) >= MinProgress)
            _movingForwards = _time > before;
        RememberPosition();
        var ahead = 0f;
        if (HasMoved())
            ahead = _movingForwards ? _maxLookAheadTime : -_maxLookAheadTime;
        _targetPosition = _cameraSpline.GetUniformDataPoint(Math.Clamp(_time + ahead, 0, 1)).Position;
        Aim();
        MoveTowardsGoal();
        _rotation = Quaternion.Slerp(_rotation, _targetRotation, Math.Min(_cameraData.MaxRotationSpeed * Transient.DeltaTimeSeconds, 1));
    }

    /// <summary>Replaces the oldest position of the target by its present one.</summary>
    private void RememberPosition()
    {
        _movementAccumulationBuffer[_accumulationBufferIndex] = _camera.TargetPosition;
        _accumulationBufferIndex = (_accumulationBufferIndex + 1) % AccumulationBufferSize;
    }

    private bool HasMoved()
    {
        var oldest = _movementAccumulationBuffer[_accumulationBufferIndex];
        return Vector3.Distance(_camera.TargetPosition, oldest) >= ConsiderPlayerMovedAfterDistance;
    }

    private void MoveTowardsGoal()
    {
        var offset = _targetPosition - _position;
        var squaredDistance = offset.LengthSquared();
        if (squaredDistance == 0 || squaredDistance < _cameraData.TargetRadius * _cameraData.TargetRadius)
            return;
        var squaredSlowDownRadius = _cameraData.SlowDownRadius * _cameraData.SlowDownRadius;
        var speed = _cameraData.MaxTrackSpeed * (squaredDistance < squaredSlowDownRadius ? squaredDistance / squaredSlowDownRadius : 1);
        _position += Vector3.Normalize(offset) * speed * Transient.DeltaTimeSeconds;
    }

    private void Aim()
    {
        _targetRotation = Rotations.Looking(_camera.TargetPosition - _targetPosition, Vector3.UnitY);
        _fieldOfView = _cameraData.Fov;
        _nearPlane = _cameraData.ClippingPlanes.X;
        _farPlane = _cameraData.ClippingPlanes.Y;
        if (!_cameraData.UseRotationNodes)
            return;
        var data = RuntimeObjectCamera.GetCameraData(_cameraData.CameraNodes ?? [], GameCamera.VirtualCameraRender, _time);
        // Halfway between the authored rotation and the one towards the player.
        _targetRotation = Quaternion.Slerp(data.Rotation, _targetRotation, 0.5f);
        _fieldOfView = data.FOV;
        _nearPlane = data.NearPlane;
        _farPlane = data.FarPlane;
    }
}
