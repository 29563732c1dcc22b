using Client.EditorWorldData;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>An invisible button in the world that can be tapped from any distance. It needs a collider to have a shape. Not used at present.</summary>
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
