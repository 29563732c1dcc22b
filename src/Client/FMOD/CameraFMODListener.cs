using Client.Physicals;
using Tech.Engine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>An audio listener that follows the world's camera. It replaces the player's while the camera flies through the intro.</summary>
public sealed class CameraFMODListener : Physical
{
    private static CameraFMODListener? _instance;

    private CameraFMODListener(Scope scope) : base(scope)
    {
    }

    public override object? PrefabKey => null;

    /// <summary>Creates the current listener, which the caller must load and instantiate. The previous one stays alive in its scope.</summary>
    public static CameraFMODListener Create(Scope scope) => _instance = new CameraFMODListener(scope);

    /// <summary>Deletes the current listener, if there is one.</summary>
    public static void Dispose()
    {
        _instance?.Delete();
        _instance = null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Name = "Camera Listener";
        SceneObjectName = Name;
        SetDependant(new FMODListener(SceneObject, Scope));
    }

    protected override void Step()
    {
        if (!IsInstatiated)
            return;
        var camera = GameCamera.VirtualCameraRender.Transform;
        Position = camera.Position;
        Transform.Forward = camera.Forward;
    }
}
