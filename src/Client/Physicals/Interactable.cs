using System;
using System.Collections;
using System.Numerics;
using Client.FMOD;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The base class of everything that the player can tap and use. It defines where the player has to stand and what happens then.</summary>
/// <remarks><see cref="PlayerController"/> starts an interaction, which lasts until either side calls <see cref="EndInteraction"/>.</remarks>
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

    /// <summary>The point to which the player walks.</summary>
    public virtual Vector3 InteractionPoint => Position;

    /// <summary>The distance from <see cref="InteractionPoint"/> at which the player can interact, in metres on the ground.</summary>
    public virtual float InteractRange => 1;

    public virtual bool SnapToInteractPosition => false;

    /// <summary>Whether the player turns to <see cref="InteractRotation"/> first.</summary>
    public virtual bool FaceToInteract => true;

    public virtual Quaternion InteractRotation => Rotations.Looking(Position - GameWorldRuntime.Player.Position, Vector3.UnitY);

    /// <summary>Whether the player can interact from any distance.</summary>
    public virtual bool InteractAtDistance => false;

    /// <summary>Whether the interaction starts only when the pointer is released.</summary>
    public virtual bool InteractionRequiresTapRelease => false;

    /// <summary>Whether taps pass through the object.</summary>
    public bool IgnoreRaycast
    {
        get => _ignoreRaycast;
        set => SetCollisionLayer(value ? IgnoreRaycastLayer : InteractLayer);
    }

    /// <summary>Called when the object has been tapped, before the player walks to it.</summary>
    public virtual void PreInteract(Actor actor) => OnPreInteract?.Invoke(actor);

    public virtual void Interact(Actor actor)
    {
        OnInteract?.Invoke(actor);
        NewCoroutine(() => InteractAsync(actor));
    }

    public virtual void EndInteraction() => OnInteractEnded?.Invoke();

    /// <summary>A routine for what happens during an interaction. It starts inside <see cref="Interact"/>. No class overrides it at present.</summary>
    public virtual IEnumerator InteractAsync(Actor actor)
    {
        yield break;
    }

    public virtual bool CanInteract() => true;

    public virtual bool IsCloseEnough(Actor actor) => IsCloseEnough(actor.Position);

    public bool IsCloseEnough(Vector3 position) => position.Distance2D(InteractionPoint) <= InteractRange;

    /// <summary>Lets the player show through the object, as through scenery. Animated objects would otherwise hide a child behind them.</summary>
    protected void RevealPlayerBehind() =>
        SceneObject.GetBelow<Renderer>(inactiveToo: true).ForEach(static renderer => renderer.RevealsFocus = true);

    /// <summary>Collects the colliders again and puts them on a layer.</summary>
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
