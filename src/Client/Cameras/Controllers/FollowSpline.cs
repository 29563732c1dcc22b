using System;
using System.Numerics;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine.Splines;
using Tech.Flow;
using Tech.General;

namespace Client.CameraControllers;

/// <summary>Slides on a path beside whom the game camera follows, and looks a little ahead while he walks.</summary>
public sealed class FollowSpline : CameraController
{
    private const int AccumulationBufferSize = 10;
    private const float ConsiderPlayerMovedAfterDistance = 0.15f;

    /// <summary>In metres of the walker's path.</summary>
    private const float MaxLookAheadLength = 1.5f;
    private const int Searches = 5;

    private readonly BezierSpline _cameraSpline;

    /// <summary>On what the walker's way is measured.</summary>
    private readonly BezierSpline _track;

    /// <summary>The last places of the walker, in a ring.</summary>
    private readonly Vector3[] _movementAccumulationBuffer = new Vector3[AccumulationBufferSize];
    private readonly float _maxLookAheadTime;
    private int _accumulationBufferIndex;
    private bool _hasStarted;
    private bool _movingForwards;
    private float _time;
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
        _time = _track.FindTime(_camera.TargetPosition, Searches, 0.05f);
        _position = _targetPosition = _cameraSpline.GetUniformDataPoint(_time).Position;
        Aim();
        _rotation = _targetRotation;
        _hasStarted = true;
    }

    private void Follow()
    {
        var before = _time;
        _time = _track.FindTime(_camera.TargetPosition, Searches, 0.0005f, _time - 0.1f, 0.2f);
        if (Math.Abs(_time - before) >= 0.001f)
            _movingForwards = _time > before;
        var ahead = HasMoved() ? _movingForwards ? _maxLookAheadTime : -_maxLookAheadTime : 0;
        _targetPosition = _cameraSpline.GetUniformDataPoint(Math.Clamp(_time + ahead, 0, 1)).Position;
        Aim();
        Arrive();
        _rotation = Quaternion.Slerp(_rotation, _targetRotation, Math.Min(_cameraData.MaxRotationSpeed * Transient.DeltaTimeSeconds, 1));
    }

    private bool HasMoved()
    {
        _movementAccumulationBuffer[_accumulationBufferIndex] = _camera.TargetPosition;
        _accumulationBufferIndex = (_accumulationBufferIndex + 1) % AccumulationBufferSize;
        var oldest = _movementAccumulationBuffer[_accumulationBufferIndex];
        return Vector3.Distance(_camera.TargetPosition, oldest) >= ConsiderPlayerMovedAfterDistance;
    }

    private void Arrive()
    {
        var way = _targetPosition - _position;
        var distance = way.LengthSquared();
        if (distance == 0 || distance < _cameraData.TargetRadius * _cameraData.TargetRadius)
            return;
        var slowDown = _cameraData.SlowDownRadius * _cameraData.SlowDownRadius;
        var speed = _cameraData.MaxTrackSpeed * (distance < slowDown ? distance / slowDown : 1);
        _position += Vector3.Normalize(way) * speed * Transient.DeltaTimeSeconds;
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
        _targetRotation = Quaternion.Slerp(data.Rotation, _targetRotation, 0.5f);
        _fieldOfView = data.FOV;
        _nearPlane = data.NearPlane;
        _farPlane = data.FarPlane;
    }
}
