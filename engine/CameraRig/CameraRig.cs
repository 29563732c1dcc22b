using System.Collections.Generic;

namespace GameEngine;

/// <summary>Drives the camera on its object from virtual cameras.</summary>
public sealed class CameraRig : Component
{
    private readonly List<CameraOverride> _overrides = [];
    private int _lastId;
    private VirtualCamera? _shown;
    private CameraView _left;
    private CameraBlend _blend;
    private float _blended;

    /// <summary>Used when the active camera of highest priority changes.</summary>
    public CameraBlend DefaultBlend { get; set; } = new(BlendStyle.EaseInOut, 2);

    /// <summary>Used instead of <see cref="DefaultBlend"/> between the cameras that they name.</summary>
    public List<CustomCameraBlend> CustomBlends { get; } = [];

    /// <summary>Overrides the rig's choice with a blend of two cameras, which may be inactive. The newest override wins.</summary>
    /// <param name="id">The id from an earlier call, to update that override; -1 creates a new one.</param>
    /// <param name="from">The camera that is being left, or null.</param>
    /// <param name="to">The camera that is shown at weight 1.</param>
    /// <param name="weight">From 0 to 1.</param>
    /// <param name="seconds">The time since the last call.</param>
    /// <returns>The override's id.</returns>
    public int SetOverride(int id, VirtualCamera? from, VirtualCamera? to, float weight, float seconds)
    {
        var place = _overrides.Count - 1;
        while (place >= 0 && _overrides[place].Id != id)
            place--;
        var renewed = new CameraOverride(place < 0 ? ++_lastId : id, from, to, weight);
        if (place < 0)
            _overrides.Add(renewed);
        else
            _overrides[place] = renewed;
        return renewed.Id;
    }

    public void ReleaseOverride(int id) => _overrides.RemoveAll(known => known.Id == id);

    internal void Show(float seconds)
    {
        if (Get<Camera>() is not { } camera)
            return;
        if (_overrides.Count > 0)
            ShowOverride(camera, _overrides[^1], seconds);
        else
            ShowHighest(camera, seconds);
    }

    internal override void OnActivated() => CameraRigModule.Current.Rigs.Add(this);

    internal override void OnDeactivated() => CameraRigModule.Current.Rigs.Remove(this);

    private void ShowOverride(Camera camera, CameraOverride shown, float seconds)
    {
        var from = shown.From.Exists() ? shown.From : null;
        var to = shown.To.Exists() ? shown.To : from;
        if (to == null)
            return;
        from?.MoveWith(seconds);
        if (to != from)
            to.MoveWith(seconds);
        _shown = to;
        _blended = float.PositiveInfinity;
        CameraView.Mix((from ?? to).View, to.View, from == null ? 1 : shown.Weight).ShowOn(camera);
    }

    private void ShowHighest(Camera camera, float seconds)
    {
        if (CameraRigModule.Current.Highest is not { } highest)
            return;
        if (highest != _shown)
        {
            _left = CameraView.Of(camera);
            _blended = _shown == null ? float.PositiveInfinity : 0;
            _blend = BlendBetween(_shown, highest);
            _shown = highest;
        }
        else
        {
            _blended += seconds;
        }

        highest.MoveWith(seconds);
        var share = _blend.Seconds > 0 ? _blended / _blend.Seconds : 1;
        CameraView.Mix(_left, highest.View, _blend.WeightAt(share)).ShowOn(camera);
    }

    private CameraBlend BlendBetween(VirtualCamera? from, VirtualCamera to)
    {
        if (!from.Exists())
            return DefaultBlend;
        var custom = CustomBlends.Find(blend => blend.From == from.SceneObject.Name && blend.To == to.SceneObject.Name);
        return custom?.Blend ?? DefaultBlend;
    }
}
