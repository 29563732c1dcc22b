using System.Numerics;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.Engine.Easing;

namespace Client.Areas.Triggers;

/// <summary>A line between two parts of an area, each of which has its own camera.</summary>
public sealed class CameraThresholdTrigger(Scope scope, RuntimeObjectTriggerCameraThreshold data) : AreaTrigger(scope, data)
{
    public RuntimeObjectCamera FrontCamera { get; } = data.FrontCamera!;

    public RuntimeObjectCamera BackCamera { get; } = data.BackCamera!;

    /// <summary>The duration of the change between the cameras, in seconds.</summary>
    public float TransitionTime { get; } = data.TransitionTime;

    public override bool CanInteract() => false;

    /// <summary>Changes to the camera on the player's side, if the camera of the other side is in use.</summary>
    public void PlayerCrossedCameraThreshold(AreaTrigger trigger)
    {
        var isInFront = Vector3.Dot((GameWorldRuntime.Player.Position - Position) with { Y = 0 }, Direction) >= 0;
        var camera = GameCamera.Instance!;
        if (camera.DefaultCamera != (isInFront ? BackCamera : FrontCamera))
            return;
        camera.SetDefaultCamera(isInFront ? FrontCamera : BackCamera);
        camera.RevertToDefaultCameraForArea(
            LerpMode.Smooth, TransitionTime, Easings.Functions.QuadraticEaseInOut, Easings.Functions.QuadraticEaseInOut);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // Taps do not reach this layer.
        SetCollisionLayer((int)Layers.Default);
        OnPlayerEntered += PlayerCrossedCameraThreshold;
        OnPlayerExited += PlayerCrossedCameraThreshold;
    }
}
