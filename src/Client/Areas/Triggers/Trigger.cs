using Client.EditorWorldData;
using Client.Physicals;
using Tech.Engine;

namespace Client.Areas.Triggers;

/// <summary>An invisible box in an area. The player can tap it, unless a derived class reacts to something else.</summary>
public class Trigger(Scope scope, RuntimeObjectTrigger? data) : Interactable(scope)
{
    public RuntimeObjectTrigger? Data { get; } = data;

    public override object PrefabKey => Assets.World.Physicals.Triggers.Trigger;

    public override float InteractRange => 1.5f;

    /// <summary>Creates the kind of trigger that a record describes.</summary>
    public static Trigger Spawn(Scope scope, string name, RuntimeObjectTrigger? record) => record switch
    {
        RuntimeObjectTriggerDoorWay doorway => new DoorwayTrigger(scope, name, doorway),
        RuntimeObjectTriggerCamera camera => new CameraTrigger(scope, camera),
        RuntimeObjectTriggerCameraThreshold threshold => new CameraThresholdTrigger(scope, threshold),
        _ => new Trigger(scope, record),
    };

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        if (Data == null)
            return;
        SceneObjectName = Data.ToString()!;
        Position = Data.Position;
        Rotation = Data.Rotation;
        LocalScale = Data.LocalScale;
    }
}
