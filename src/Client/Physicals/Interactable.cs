using System;
using System.Collections;
using System.Numerics;
using Client.FMOD;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Something that the child can tap and use: it says where the child has to stand, and what happens then.</summary>
/// <remarks><see cref="PlayerController"/> leads through an interaction, which lasts until either side calls <see cref="EndInteraction"/>.</remarks>
public abstract class Interactable : PhysicalAnimationEvent
{
    private bool _ignoreRaycast;

    protected Interactable(Scope scope) : base(scope)
    {
    }

    /// <inheritdoc cref="Physical(SceneObject, Scope, bool)"/>
    protected Interactable(SceneObject sceneObject, Scope scope, bool preserveSceneObject)
        : base(sceneObject, scope, preserveSceneObject, shouldSetColliders: false) => SetCollisionLayer(InteractLayer);

    public event Action<Actor>? OnPreInteract;

    public event Action<Actor>? OnInteract;

    public event Action? OnInteractEnded;

    /// <summary>Where the child walks to.</summary>
    public virtual Vector3 InteractionPoint => Position;

    /// <summary>How near to that point is near enough, in metres on the ground.</summary>
    public virtual float InteractRange => 1;

    public virtual bool SnapToInteractPosition => false;

    /// <summary>Whether the child turns to <see cref="InteractRotation"/> first.</summary>
    public virtual bool FaceToInteract => true;

    public virtual Quaternion InteractRotation => Rotations.Looking(Position - GameWorldRuntime.Player.Position, Vector3.UnitY);

    /// <summary>Whether a tap is answered at once, wherever the child stands.</summary>
    public virtual bool InteractAtDistance => false;

    /// <summary>Whether a finger that rests on it has to lift first.</summary>
    public virtual bool InteractionRequiresTapRelease => false;

    /// <summary>Whether taps go through it.</summary>
    public bool IgnoreRaycast
    {
        get => _ignoreRaycast;
        set => SetCollisionLayer(value ? IgnoreRaycastLayer : InteractLayer);
    }

    /// <summary>The tap has landed; the walk is still to come.</summary>
    public virtual void PreInteract(Actor actor) => OnPreInteract?.Invoke(actor);

    public virtual void Interact(Actor actor)
    {
        OnInteract?.Invoke(actor);
        NewCoroutine(() => InteractAsync(actor));
    }

    public virtual void EndInteraction() => OnInteractEnded?.Invoke();

    /// <summary>What takes time in an interaction; begins inside <see cref="Interact"/>.</summary>
    public virtual IEnumerator InteractAsync(Actor actor)
    {
        yield break;
    }

    public virtual bool CanInteract() => true;

    public virtual bool IsCloseEnough(Actor actor) => IsCloseEnough(actor.Position);

    public bool IsCloseEnough(Vector3 position) => position.Distance2D(InteractionPoint) <= InteractRange;

    /// <summary>Takes the colliders anew and puts them on a layer.</summary>
    public void SetCollisionLayer(int layer)
    {
        _ignoreRaycast = layer == IgnoreRaycastLayer;
        SetColliders(shouldSetLayer: false);
        foreach (var collider in Colliders!)
            collider.SceneObject.Layer = layer;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetCollisionLayer(InteractLayer);
        AnimationEventFMODPlayer.AssignScope(SceneObject, Scope);
    }
}
