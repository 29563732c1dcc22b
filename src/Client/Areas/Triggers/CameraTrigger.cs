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
        // A player who leaves the area from inside the trigger raises no exit event. The hub is then only deactivated, not deleted as other areas are.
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
