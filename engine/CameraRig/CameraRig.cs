using System.Collections.Generic;

namespace GameEngine;

/// <summary>Moves the camera on its object to the newest active virtual camera, and blends when that changes.</summary>
public sealed class CameraRig : Component
{
    private readonly List<CameraOverride> _overrides = [];
    private int _lastId;
    private VirtualCamera? _current;
    private CameraView _blendStart;
    private CameraBlend _blend;
    private float _blendSeconds;

    /// <summary>The blend to another camera, unless <see cref="CustomBlends"/> has one for the two cameras.</summary>
    public CameraBlend DefaultBlend { get; set; } = new(BlendStyle.EaseInOut, 2);

    /// <summary>The blends between particular cameras.</summary>
    public List<CustomCameraBlend> CustomBlends { get; } = [];

    /// <summary>Overrides the rig's choice with a blend of two cameras, which may be inactive. The newest override wins.</summary>
    /// <param name="id">The id from an earlier call, to update that override; null creates a new one.</param>
    /// <param name="from">The camera that is being left, or null.</param>
    /// <param name="to">The camera that is shown at weight 1.</param>
    /// <param name="weight">The weight of the new camera, from 0 to 1.</param>
    /// <returns>The override's id.</returns>
    public int SetOverride(int? id, VirtualCamera? from, VirtualCamera? to, float weight)
    {
        var index = _overrides.Count - 1;
        while (index >= 0 && _overrides[index].Id != id)
            index--;
        var updated = new CameraOverride(id ?? ++_lastId, from, to, weight);
        if (index < 0)
            _overrides.Add(updated);
        else
            _overrides[index] = updated;
        return updated.Id;
    }

    public void ReleaseOverride(int id) => _overrides.RemoveAll(item => item.Id == id);

    /// <summary>Applies the pose and lens for this frame to the camera.</summary>
    internal void UpdateCamera(float seconds)
    {
        if (Get<Camera>() is not { } camera)
            return;
        if (_overrides.Count > 0)
            ShowOverride(camera, _overrides[^1], seconds);
        else
            ShowNewest(camera, seconds);
    }

    internal override void OnActivated() => CameraRigModule.Current.Rigs.Add(this);

    internal override void OnDeactivated() => CameraRigModule.Current.Rigs.Remove(this);

    private void ShowOverride(Camera camera, CameraOverride cameraOverride, float seconds)
    {
        var from = cameraOverride.From.Exists() ? cameraOverride.From : null;
        var to = cameraOverride.To.Exists() ? cameraOverride.To : from;
        if (to == null)
            return;
        from?.UpdateOncePerFrame(seconds);
        if (to != from)
            to.UpdateOncePerFrame(seconds);
        _current = to;
        _blendSeconds = float.PositiveInfinity;
        CameraView.Lerp((from ?? to).View, to.View, from == null ? 1 : cameraOverride.Weight).ApplyTo(camera);
    }

    private void ShowNewest(Camera camera, float seconds)
    {
        if (CameraRigModule.Current.Newest is not { } newest)
            return;
        if (newest != _current)
        {
            _blendStart = CameraView.Of(camera);
            _blendSeconds = _current == null ? float.PositiveInfinity : 0;
            _blend = BlendBetween(_current, newest);
            _current = newest;
        }
        else
        {
            _blendSeconds += seconds;
        }

        newest.UpdateOncePerFrame(seconds);
        var progress = _blend.Seconds > 0 ? _blendSeconds / _blend.Seconds : 1;
        CameraView.Lerp(_blendStart, newest.View, _blend.WeightAt(progress)).ApplyTo(camera);
    }

    private CameraBlend BlendBetween(VirtualCamera? from, VirtualCamera to)
    {
        if (!from.Exists())
            return DefaultBlend;
        var custom = CustomBlends.Find(blend => blend.From == from.SceneObject.Name && blend.To == to.SceneObject.Name);
        return custom?.Blend ?? DefaultBlend;
    }
}
