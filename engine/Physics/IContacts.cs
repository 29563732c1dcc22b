namespace GameEngine;

/// <summary>Receives the trigger and collision events of the collider on its object.</summary>
/// <typeparam name="TCollider"><see cref="Collider"/> or <see cref="Collider2D"/>. Colliders of different kinds never touch.</typeparam>
public interface IContacts<TCollider> where TCollider : Component
{
    void TriggerEntered(TCollider other)
    {
    }

    /// <summary>Called in every frame after the one with <see cref="TriggerEntered"/>, while the overlap lasts.</summary>
    void TriggerStays(TCollider other)
    {
    }

    void TriggerLeft(TCollider other)
    {
    }

    /// <summary>Called when two colliders that are not triggers begin to touch. At least one of them must belong to a body.</summary>
    void CollisionEntered(Contact<TCollider> collision)
    {
    }
}
