using System.Collections.Generic;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Tech.Engine;

namespace Client.Areas.Triggers;

/// <summary>Changes to another camera while the player is inside. Not used at present.</summary>
public sealed class CameraTrigger(Scope scope, RuntimeObjectTriggerCamera data) : AreaTrigger(scope, data)
{
    private static readonly List<CameraTrigger> Entered = [];

    private readonly LerpMode _lerpMode = data.SmoothTransition ? LerpMode.Smooth : LerpMode.Snap;

    public RuntimeObjectCamera Camera { get; } = data.Camera!;

    public override bool CanInteract() => false;

    public override void SetActive(bool active)
    {
        // If the player leaves the hub from inside the trigger, the exit event is raised only when the hub is active again.
        if (!active)
            Entered.Remove(this);
        base.SetActive(active);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // Taps do not reach this layer.
        SetCollisionLayer((int)Layers.Default);
        OnPlayerEntered += _ =>
        {
            Entered.Add(this);
            Show(Camera);
        };
        OnPlayerExited += _ =>
        {
            Entered.Remove(this);
            Show(Entered.Count > 0 ? Entered[0].Camera : AreaManager.Instance!.Current!.DefaultCamera);
        };
        Deleted += _ => Entered.Remove(this);
    }

    private void Show(RuntimeObjectCamera camera)
    {
        GameCamera.Instance!.SetDefaultCamera(camera);
        GameCamera.Instance.RevertToDefaultCameraForArea(_lerpMode);
    }
}
