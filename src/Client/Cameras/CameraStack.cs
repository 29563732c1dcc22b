using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Cinecameras;

/// <summary>A stack of virtual cameras, of which the render camera uses the topmost. Each change can be blended.</summary>
public sealed class CameraStack : Service
{
    private readonly CameraRig _brain;
    private readonly VirtualCamera _blendSource;
    private readonly List<VirtualCamera> _stack = [];
    private readonly Camera _renderCamera;
    private VirtualCamera? _blendDestination;
    private CameraBlend _blend;

    /// <summary>The time since the blend began, in seconds.</summary>
    private float _blendElapsed;

    /// <summary>The id of the rig's override that shows the blend; null while the rig chooses the camera itself.</summary>
    private int? _blendId;

    public CameraStack(Scope scope, Camera renderCamera)
    {
        scope.SetDependant(this);
        _renderCamera = renderCamera;
        _brain = renderCamera.SceneObject.Add<CameraRig>();
        _brain.DefaultBlend = new CameraBlend(BlendStyle.Cut, 0);
        _blendSource = scope.NewSceneObject("Blend Source Camera").Add<VirtualCamera>();
        _blendSource.SceneObject.Active = false;
        Deleted += _ =>
        {
            Release();
            _brain.Destroy();
        };
    }

    /// <param name="camera">The virtual camera to show from now on.</param>
    /// <param name="blend">The blend to the camera, which always takes one second; null for a cut.</param>
    public void Push(VirtualCamera camera, CameraBlend? blend = null)
    {
        if (IsDeleted)
            return;
        _stack.Add(camera);
        BlendTo(camera, blend);
    }

    /// <summary>Removes a virtual camera. If it was the topmost, the one below it is shown.</summary>
    /// <param name="camera">The virtual camera to remove.</param>
    /// <param name="blend">The blend to the camera below, which always takes one second; null for a cut.</param>
    public void Pop(VirtualCamera camera, CameraBlend? blend = null)
    {
        if (IsDeleted)
            return;
        var wasShown = Peek() == camera;
        _stack.Remove(camera);
        if (wasShown && _stack.Count > 0)
            BlendTo(_stack[^1], blend);
    }

    /// <summary>Returns the topmost virtual camera, or null if there is none.</summary>
    public VirtualCamera? Peek() => IsDeleted || _stack.Count == 0 ? null : _stack[^1];

    /// <summary>Does nothing. Not used at present.</summary>
    public void DebugCameraStack()
    {
    }

    protected override void Step()
    {
        base.Step();
        if (_blendId == null)
            return;
        if (!_blendDestination.Exists())
        {
            Release();
            return;
        }

        _blendElapsed += DeltaTimeSeconds;
        ShowBlend();
    }

    private void BlendTo(VirtualCamera camera, CameraBlend? blend)
    {
        // The blend starts from the current view, which may itself be part of a blend.
        _blendSource.Transform.Position = _renderCamera.Transform.Position;
        _blendSource.Transform.Rotation = _renderCamera.Transform.Rotation;
        _blendSource.Lens.FieldOfView = _renderCamera.FieldOfView;
        Release();
        _blend = blend ?? new CameraBlend(BlendStyle.Cut, 0);
        _blendElapsed = 0;
        _blendDestination = camera;
        _blendSource.SceneObject.Active = _blend.Style != BlendStyle.Cut;
        ShowBlend();
    }

    // All blends take one second, whatever their definitions say, so the elapsed time is also the progress.
    // The rig keeps the override after the blend. Without one, it would choose the newest camera.
    private void ShowBlend()
    {
        var source = _blend.Style == BlendStyle.Cut ? null : _blendSource;
        _blendId = _brain.SetOverride(_blendId, source, _blendDestination, _blend.WeightAt(_blendElapsed));
    }

    private void Release()
    {
        if (_blendId is { } id)
            _brain.ReleaseOverride(id);
        _blendId = null;
    }
}
