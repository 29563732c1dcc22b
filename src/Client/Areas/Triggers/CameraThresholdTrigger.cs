using System.Numerics;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tech.Engine.Easing;

namespace Client.Areas.Triggers;

/// <summary>A line with a camera for each of its sides.</summary>
public sealed class CameraThresholdTrigger(Scope scope, RuntimeObjectTriggerCameraThreshold data) : AreaTrigger(scope, data)
{
    public RuntimeObjectCamera FrontCamera { get; } = data.FrontCamera!;

    public RuntimeObjectCamera BackCamera { get; } = data.BackCamera!;

    /// <summary>In seconds.</summary>
    public float TransitionTime { get; } = data.TransitionTime;

    public override bool CanInteract() => false;

    /// <summary>Changes to the camera of the child's side, if that of the other side is in use.</summary>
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
        SetCollisionLayer(0);
        OnPlayerEntered += PlayerCrossedCameraThreshold;
        OnPlayerExited += PlayerCrossedCameraThreshold;
    }
}
