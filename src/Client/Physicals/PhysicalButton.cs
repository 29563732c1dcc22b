using Client.EditorWorldData;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A place in the world that answers a tap from any distance. It has no shape before a collider is added.</summary>
public sealed class PhysicalButton : Interactable
{
    public PhysicalButton(Scope scope, RuntimeObject record, bool faceToInteract) : base(scope)
    {
        FaceToInteract = faceToInteract;
        State = PhysicalState.Loaded;
        Instantiate(record);
    }

    public override object? PrefabKey => null;

    public override float InteractRange => float.MaxValue;

    public override bool FaceToInteract { get; }

    public override bool CanInteract() => IsActive;

    public T AddCollider<T>() where T : Collider, new()
    {
        var collider = SceneObject.Add<T>();
        SetCollisionLayer(InteractLayer);
        return collider;
    }
}
