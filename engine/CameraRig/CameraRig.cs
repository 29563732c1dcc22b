namespace GameEngine;

/// <summary>Lets the render camera beside it show virtual cameras.</summary>
public sealed class CameraRig : Component
{
    private int _overrides;
    private int _override;
    private VirtualCamera? _shown;

    /// <summary>Used when the shown camera changes by itself.</summary>
    public CameraBlend DefaultBlend { get; set; } = new(BlendStyle.EaseInOut, 2);

    /// <summary>Shows a mix of two cameras, hidden ones too, in place of the rig's own choice. Renew it every frame.</summary>
    /// <param name="id">What the last call returned, or -1 for a new override.</param>
    /// <param name="from">The camera that is being left, or null.</param>
    /// <param name="to">The camera that is shown at weight 1.</param>
    /// <param name="weight">From 0 to 1.</param>
    /// <param name="seconds">The time since the last call.</param>
    /// <returns>The number of the override.</returns>
    public int SetOverride(int id, VirtualCamera? from, VirtualCamera? to, float weight, float seconds)
    {
        if (id <= 0)
            id = ++_overrides;
        _override = id;
        _shown = weight > 0 || from == null ? to : from;
        return id;
    }

    public void ReleaseOverride(int id)
    {
        if (_override == id)
            _override = 0;
    }

    internal void Show(float seconds)
    {
        var shown = _override > 0 && _shown.Exists() ? _shown : Highest();
        if (shown == null || Get<Camera>() is not { } camera)
            return;
        Transform.Position = shown.Transform.Position;
        Transform.Rotation = shown.Transform.Rotation;
        camera.FieldOfView = shown.Lens.FieldOfView;
        camera.Orthographic = shown.Lens.Orthographic;
        camera.Size = shown.Lens.OrthographicSize;
        camera.NearPlane = shown.Lens.NearPlane;
        camera.FarPlane = shown.Lens.FarPlane;
    }

    internal override void CameAlive() => CameraRigModule.Current.Rigs.Add(this);

    internal override void WentDormant() => CameraRigModule.Current.Rigs.Remove(this);

    private static VirtualCamera? Highest()
    {
        VirtualCamera? highest = null;
        foreach (var camera in CameraRigModule.Current.Cameras)
        {
            if (highest == null || camera.Priority > highest.Priority
                || (camera.Priority == highest.Priority && camera.Id > highest.Id))
                highest = camera;
        }

        return highest;
    }
}
