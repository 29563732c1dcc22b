using System.Collections.Generic;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Tech.Engine;

namespace Client.Areas.Triggers;

/// <summary>Changes to another camera while the player is inside.</summary>
public sealed class CameraTrigger(Scope scope, RuntimeObjectTriggerCamera data) : AreaTrigger(scope, data)
{
    private static readonly List<CameraTrigger> Entered = [];

    private readonly LerpMode _lerpMode = data.SmoothTransition ? LerpMode.Smooth : LerpMode.Snap;

    public RuntimeObjectCamera Camera { get; } = data.Camera!;

    public override bool CanInteract() => false;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetCollisionLayer(0);
        OnPlayerEntered += _ =>
        {
            Entered.Add(this);
            Show(Camera);
        };
        OnPlayerExited += _ =>
        {
            Entered.Remove(this);
            // The hub stays loaded when the player leaves it from inside a trigger, whose camera must not be used in other areas.
            var other = Entered.Find(static trigger => trigger.IsActive);
            Show(other?.Camera ?? AreaManager.Instance!.Current!.DefaultCamera);
        };
        // A player who leaves the area from inside the trigger never raises the exit event.
        Deleted += _ => Entered.Remove(this);
    }

    private void Show(RuntimeObjectCamera camera)
    {
        GameCamera.Instance!.SetDefaultCamera(camera);
        GameCamera.Instance.RevertToDefaultCameraForArea(_lerpMode);
    }
}
