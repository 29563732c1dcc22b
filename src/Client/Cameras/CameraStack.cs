using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Cinecameras;

/// <summary>Decides which shot the render camera shows: the youngest of those that are wanted, with a blend at each change.</summary>
public sealed class CameraStack : Service
{
    private readonly CameraRig _brain;
    private readonly VirtualCamera _blendSource;
    private readonly List<VirtualCamera> _stack = [];
    private readonly Camera _renderCamera;
    private VirtualCamera? _blendDestination;
    private CameraBlend _blend;

    /// <summary>Seconds since the blend began.</summary>
    private float _blendDuration;

    /// <summary>The rig's override that shows the blend; null while the rig chooses by itself.</summary>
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

    /// <param name="camera">The shot to show from now on.</param>
    /// <param name="blend">The way to it; null cuts.</param>
    public void Push(VirtualCamera camera, CameraBlend? blend = null)
    {
        if (IsDeleted)
            return;
        _stack.Add(camera);
        BlendTo(camera, blend);
    }

    /// <summary>Takes a shot away. Only if it was the one on the screen, the one below it is shown.</summary>
    /// <param name="camera">The shot.</param>
    /// <param name="blend">The way back; null cuts.</param>
    public void Pop(VirtualCamera camera, CameraBlend? blend = null)
    {
        if (IsDeleted)
            return;
        var wasShown = Peek() == camera;
        _stack.Remove(camera);
        if (wasShown && _stack.Count > 0)
            BlendTo(_stack[^1], blend);
    }

    /// <summary>The shot that is shown, or null.</summary>
    public VirtualCamera? Peek() => IsDeleted || _stack.Count == 0 ? null : _stack[^1];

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

        _blendDuration += DeltaTimeSeconds;
        ShowBlend();
    }

    private void BlendTo(VirtualCamera camera, CameraBlend? blend)
    {
        // What is on the screen may itself be half a blend.
        _blendSource.SceneObject.Active = true;
        _blendSource.Transform.Position = _renderCamera.Transform.Position;
        _blendSource.Transform.Rotation = _renderCamera.Transform.Rotation;
        _blendSource.Lens.FieldOfView = _renderCamera.FieldOfView;
        Release();
        _blend = blend ?? new CameraBlend(BlendStyle.Cut, 0);
        _blendDuration = 0;
        _blendDestination = camera;
        if (_blend.Style == BlendStyle.Cut)
            _blendSource.SceneObject.Active = false;
        ShowBlend();
    }

    // Renewed in every frame, also after the blend: otherwise the rig would go by its priorities.
    private void ShowBlend()
    {
        var source = _blend.Style == BlendStyle.Cut ? null : _blendSource;
        _blendId = _brain.SetOverride(_blendId ?? -1, source, _blendDestination, _blend.WeightAt(_blendDuration));
    }

    private void Release()
    {
        if (_blendId is { } id)
            _brain.ReleaseOverride(id);
        _blendId = null;
    }
}
