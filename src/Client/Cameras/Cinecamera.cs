using System;
using System.Collections;
using System.Numerics;
using Client.CameraControllers;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.Flow;
using Tech.General;

namespace Client.Cinecameras;

/// <summary>One shot of the world. It is shown from its making until it is deleted or another one is laid over it.</summary>
public sealed partial class Cinecamera : Physical
{
    /// <summary>However far a record wants to see, the world is drawn no farther, in metres.</summary>
    private const float FarthestPlane = 400;

    private Coroutine? _currentCameraController;
    private bool _popped;

    /// <summary>Starts where another camera shows the world.</summary>
    public Cinecamera(Scope scope, string name, Camera camera, LerpMode blend)
        : this(scope, name, camera.Transform.Position, camera.Transform.Rotation, GetDefinitionFromBlendMode(blend), camera.FieldOfView)
    {
    }

    public Cinecamera(Scope scope, string name, Vector3 position, Quaternion rotation, LerpMode blend)
        : this(scope, name, position, rotation, GetDefinitionFromBlendMode(blend))
    {
    }

    /// <summary>Starts as another shot.</summary>
    public Cinecamera(Scope scope, string name, Cinecamera camera, LerpMode blend)
        : this(scope, name, camera.Position, camera.Rotation, GetDefinitionFromBlendMode(blend), camera.FieldOfView)
    {
    }

    public Cinecamera(Scope scope, string name, RuntimeObjectCamera camera, LerpMode blend)
        : this(scope, name, camera.Position, camera.Rotation, GetDefinitionFromBlendMode(blend), camera.Fov)
    {
        NearClipPlane = camera.ClippingPlanes.X;
        FarClipPlane = camera.ClippingPlanes.Y;
    }

    public Cinecamera(
        Scope scope, string name, Vector3? position = null, Quaternion? rotation = null, CameraBlend? blendIn = null, float fieldOfView = 60)
        : base(scope)
    {
        State = PhysicalState.Loaded;
        Instantiate(position, rotation);
        SceneObjectName = name;
        VirtualCamera = SceneObject.Add<VirtualCamera>();
        FieldOfView = fieldOfView;
        Animator = SceneObject.Add<Animator>();
        GameCamera.CameraStack?.Push(VirtualCamera, blendIn);
        BlendInCoro = blendIn is { Style: not BlendStyle.Cut } blend ? NewTimer((int)(blend.Seconds * 1000)) : DeletedTransient();
    }

    /// <summary>The usual length of a change, in seconds.</summary>
    [EditorField]
    public static float LerpDuration { get; set; } = 1;

    public override object? PrefabKey => null;

    public VirtualCamera VirtualCamera { get; }

    /// <summary>Plays the camera's own animations.</summary>
    public Animator? Animator { get; private set; }

    /// <summary>How the shot gives way when it ends; null goes by <see cref="BlendOutMode"/>.</summary>
    public CameraBlend? BlendOutDefinition { get; set; }

    /// <summary>Null cuts.</summary>
    public LerpMode? BlendOutMode { get; set; }

    /// <summary>Ends when the shot has come in.</summary>
    public Transient BlendInCoro { get; }

    /// <summary>Whether the camera is on its smooth way to a new place.</summary>
    public bool InTransition { get; private set; }

    public bool IsMoving => _currentCameraController is { IsDeleted: false };

    /// <summary>The object that places the camera; null until one has been set.</summary>
    public CameraController? Controller { get; private set; }

    /// <summary>In degrees.</summary>
    public float FieldOfView
    {
        get => VirtualCamera.Lens.FieldOfView;
        set => VirtualCamera.Lens.FieldOfView = value;
    }

    public float OrthographicSize
    {
        get => VirtualCamera.Lens.OrthographicSize;
        set => VirtualCamera.Lens.OrthographicSize = value;
    }

    public float NearClipPlane
    {
        get => VirtualCamera.Lens.NearPlane;
        set => VirtualCamera.Lens.NearPlane = value;
    }

    public float FarClipPlane
    {
        get => VirtualCamera.Lens.FarPlane;
        set => VirtualCamera.Lens.FarPlane = value;
    }

    public bool Orthographic
    {
        get => VirtualCamera.Lens.Orthographic;
        set => VirtualCamera.Lens.Orthographic = value;
    }

    /// <summary>Makes what places the camera as a record says, and has it look around once.</summary>
    /// <param name="cameraData">The record.</param>
    /// <param name="optional">The transform that <see cref="CameraMode.FollowTransform"/> follows.</param>
    public static CameraController GetControllerFromCamera(RuntimeObjectCamera cameraData, object? optional = null)
    {
        CameraController controller = cameraData.Mode switch
        {
            CameraMode.Fixed => new FixedCamera(cameraData),
            CameraMode.FollowPlayer => new FollowPlayer(cameraData),
            CameraMode.Pivot => new PivotCamera(cameraData),
            CameraMode.Path => new FollowPath(cameraData),
            CameraMode.FollowTransform => new FollowTransform(cameraData, optional as Transform),
            CameraMode.Spline => new FollowSpline(cameraData),
            _ => throw new ArgumentOutOfRangeException(nameof(cameraData), cameraData.Mode, null),
        };
        controller.Update();
        return controller;
    }

    /// <summary>Moves within <see cref="LerpDuration"/>.</summary>
    public Transient SetCamera(
        RuntimeObjectCamera cameraData,
        LerpMode lerpMode,
        object? optional = null,
        Easings.Functions positionEasing = Easings.Functions.QuadraticEaseInOut,
        Easings.Functions rotationEasing = Easings.Functions.QuadraticEaseInOut) =>
        SetCamera(cameraData, lerpMode, LerpDuration, optional, positionEasing, rotationEasing);

    /// <summary>Moves the camera to a shot at constant speed.</summary>
    /// <param name="seconds">By default <see cref="LerpDuration"/>.</param>
    public Transient MoveTo(RuntimeObjectCamera shot, float? seconds = null) =>
        SetCamera(shot, LerpMode.Smooth, seconds ?? LerpDuration, null, Easings.Functions.Linear, Easings.Functions.Linear);

    /// <summary>Moves the camera to where a record wants it, and lets it behave as the record says.</summary>
    /// <returns>What ends when the camera has arrived.</returns>
    public Transient SetCamera(
        RuntimeObjectCamera cameraData,
        LerpMode lerpMode,
        float lerpDuration,
        object? optional = null,
        Easings.Functions positionEasing = Easings.Functions.QuadraticEaseInOut,
        Easings.Functions rotationEasing = Easings.Functions.QuadraticEaseInOut)
    {
        _currentCameraController?.Delete();
        InTransition = false;
        StopAnimations(preserveLocation: true);
        ClearMoveTweens();
        Controller = GetControllerFromCamera(cameraData, optional);
        if (lerpMode == LerpMode.Smooth)
            return _currentCameraController = NewCoroutine(() => MoveSmoothly(lerpDuration, positionEasing, rotationEasing));
        Apply(Controller);
        return DeletedTransient();
    }

    /// <summary>The shot as it is now, to come back to it later.</summary>
    public RuntimeObjectCamera GetAsRuntimeCamera() => new()
    {
        Mode = CameraMode.Fixed,
        Transform = new GeTransform(Position, Rotation),
        Fov = FieldOfView,
    };

    public override void Suspend()
    {
        base.Suspend();
        if (Animator.Exists())
            Animator.Enabled = false;
    }

    public override void Resume()
    {
        base.Resume();
        if (Animator.Exists())
            Animator.Enabled = true;
    }

    public void Delete(LerpMode blendOutMode)
    {
        if (IsDeleted)
            return;
        BlendOutMode = blendOutMode;
        Pop();
        Delete();
    }

    public void Delete(CameraBlend blendOutDefinition)
    {
        if (IsDeleted)
            return;
        BlendOutDefinition = blendOutDefinition;
        Pop();
        Delete();
    }

    protected override void Destroy()
    {
        Pop();
        base.Destroy();
    }

    protected override void Step()
    {
        base.Step();
        if (_cameraAnimationCoro is { IsDeleted: false } || Controller == null)
            return;
        Controller.Update();
        if (!IsMoving)
            Apply(Controller);
    }

    private static CameraBlend GetDefinitionFromBlendMode(LerpMode mode) =>
        mode == LerpMode.Smooth ? new CameraBlend(BlendStyle.EaseInOut, LerpDuration) : new CameraBlend(BlendStyle.Cut, 0);

    private void Pop()
    {
        if (_popped || !SceneObject.Exists())
            return;
        _popped = true;
        if (BlendOutMode is { } mode)
            BlendOutDefinition ??= GetDefinitionFromBlendMode(mode);
        GameCamera.CameraStack?.Pop(VirtualCamera, BlendOutDefinition);
    }

    private void Apply(CameraController controller)
    {
        Rotation = controller.GetRotation();
        Position = controller.GetPosition();
        FieldOfView = controller.GetFOV();
        NearClipPlane = controller.GetNearPlane();
        FarClipPlane = Math.Min(controller.GetFarPlane(), FarthestPlane);
    }

    // The goal may move: it is asked for anew in every frame.
    private IEnumerator MoveSmoothly(float duration, Easings.Functions positionEasing, Easings.Functions rotationEasing)
    {
        InTransition = true;
        var position = Position;
        var rotation = Rotation;
        var fieldOfView = FieldOfView;
        for (var elapsed = 0f; elapsed < duration;)
        {
            elapsed += Clock.Delta;
            Assert.True(SceneObject.Exists(), "_gameVirtualCamera.SceneObject is null");
            Assert.NotNull(Controller, "_controller is null");
            var moved = Math.Clamp(Easings.Interpolate(elapsed / duration, positionEasing), 0, 1);
            var turned = Math.Clamp(Easings.Interpolate(elapsed / duration, rotationEasing), 0, 1);
            Position = Vector3.Lerp(position, Controller.GetPosition(), moved);
            Rotation = Quaternion.Lerp(rotation, Controller.GetRotation(), turned);
            FieldOfView = float.Lerp(fieldOfView, Controller.GetFOV(), turned);
            yield return null;
        }

        InTransition = false;
    }
}
