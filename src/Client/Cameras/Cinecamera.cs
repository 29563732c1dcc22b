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

/// <summary>A virtual camera, which is on the <see cref="CameraStack"/> from its creation to its deletion, and is shown while it is the topmost.</summary>
public sealed partial class Cinecamera : Physical
{
    /// <summary>The greatest far plane that a controller can set, in metres.</summary>
    private const float FarthestPlane = 400;

    private Coroutine? _currentCameraController;
    private bool _popped;

    /// <summary>Starts with the view of a render camera.</summary>
    public Cinecamera(Scope scope, string name, Camera camera, LerpMode blend)
        : this(scope, name, camera.Transform.Position, camera.Transform.Rotation, GetDefinitionFromBlendMode(blend), camera.FieldOfView)
    {
    }

    public Cinecamera(Scope scope, string name, Vector3 position, Quaternion rotation, LerpMode blend)
        : this(scope, name, position, rotation, GetDefinitionFromBlendMode(blend))
    {
    }

    /// <summary>Starts with the view of another virtual camera. Not used at present.</summary>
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

    /// <summary>The default duration of a camera's movement to a new position, in seconds. A blend between two cameras always takes one second.</summary>
    [EditorField]
    public static float LerpDuration { get; set; } = 1;

    public override object? PrefabKey => null;

    public VirtualCamera VirtualCamera { get; }

    /// <summary>Plays the camera's own animations.</summary>
    public Animator? Animator { get; private set; }

    /// <summary>The blend with which the camera is left; null to use <see cref="BlendOutMode"/>.</summary>
    public CameraBlend? BlendOutDefinition { get; set; }

    /// <summary>The simple form of <see cref="BlendOutDefinition"/>; null for a cut.</summary>
    public LerpMode? BlendOutMode { get; set; }

    /// <summary>
    /// A transient that ends after the defined duration of the blend to this camera, although each blend takes one second. Not used at present.
    /// </summary>
    public Transient BlendInCoro { get; }

    /// <summary>Whether the camera is moving smoothly to a new position. Not used at present.</summary>
    public bool InTransition { get; private set; }

    public bool IsMoving => _currentCameraController is { IsDeleted: false };

    /// <summary>The object that places the camera; null until one has been set.</summary>
    public CameraController? Controller { get; private set; }

    /// <summary>The vertical field of view, in degrees.</summary>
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

    /// <summary>Creates the controller for a record's camera mode and updates it once.</summary>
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

    /// <summary>Moves the camera to a record's position within <see cref="LerpDuration"/>.</summary>
    public Transient SetCamera(
        RuntimeObjectCamera cameraData,
        LerpMode lerpMode,
        object? optional = null,
        Easings.Functions positionEasing = Easings.Functions.QuadraticEaseInOut,
        Easings.Functions rotationEasing = Easings.Functions.QuadraticEaseInOut) =>
        SetCamera(cameraData, lerpMode, LerpDuration, optional, positionEasing, rotationEasing);

    /// <summary>Moves the camera to a record's position at constant speed.</summary>
    /// <param name="seconds">The duration; null for <see cref="LerpDuration"/>.</param>
    public Transient MoveTo(RuntimeObjectCamera cameraData, float? seconds = null) =>
        SetCamera(cameraData, LerpMode.Smooth, seconds ?? LerpDuration, null, Easings.Functions.Linear, Easings.Functions.Linear);

    /// <summary>Moves the camera to a record's position, and then controls it in the record's camera mode.</summary>
    /// <returns>A transient that ends when the camera has arrived.</returns>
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
        if (lerpMode != LerpMode.Smooth)
        {
            Apply(Controller);
            return DeletedTransient();
        }

        _currentCameraController = NewCoroutine(() => MoveSmoothly(lerpDuration, positionEasing, rotationEasing));
        return _currentCameraController;
    }

    /// <summary>Returns the current view as a record, to restore it later.</summary>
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

    // The target may move, so it is read again in every frame.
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
