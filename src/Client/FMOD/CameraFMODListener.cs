using Client.Physicals;
using Tech.Engine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>An ear that flies with the camera of the world, for scenes in which the child is not there to listen.</summary>
public sealed class CameraFMODListener : Physical
{
    private static CameraFMODListener? _instance;

    private FMODListener? _fmodListener;

    private CameraFMODListener(Scope scope) : base(scope)
    {
    }

    public override object? PrefabKey => null;

    /// <summary>Makes the current one, which is still to be loaded and instantiated. One that was current before stays in its scope.</summary>
    public static CameraFMODListener Create(Scope scope) => _instance = new CameraFMODListener(scope);

    /// <summary>Ends the current one, if there is any.</summary>
    public static void Dispose()
    {
        _instance?.Suspend();
        _instance?.Delete();
        _instance = null;
    }

    public override void Suspend()
    {
        _fmodListener?.Suspend();
        base.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        _fmodListener?.Resume();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Name = SceneObjectName = "Camera Listener";
        // Ends with this one: an ear must not stay where the flight has ended.
        _fmodListener = SetDependant(new FMODListener(SceneObject, Scope));
    }

    protected override void Step()
    {
        if (!IsInstatiated)
            return;
        var eye = GameCamera.VirtualCameraRender.Transform;
        Position = eye.Position;
        Transform.Forward = eye.Forward;
    }
}
