namespace GameEngine;

/// <summary>Receives trigger events for the collider on its object.</summary>
/// <typeparam name="TCollider"><see cref="Collider"/> or <see cref="Collider2D"/>: the two kinds never meet.</typeparam>
public interface IContacts<TCollider> where TCollider : Component
{
    void TriggerEntered(TCollider other)
    {
    }

    /// <summary>Once a frame, from the frame after the entry on.</summary>
    void TriggerStays(TCollider other)
    {
    }

    void TriggerLeft(TCollider other)
    {
    }

    /// <summary>Called when two solid colliders begin to touch, of which at least one belongs to a body.</summary>
    void CollisionEntered(Contact<TCollider> collision)
    {
    }
}
