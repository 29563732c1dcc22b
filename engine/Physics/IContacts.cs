namespace GameEngine;

/// <summary>
/// Implemented by components that want to hear, beside a collider, which others touch it while one of the two is a trigger.
/// </summary>
/// <typeparam name="TCollider"><see cref="Collider"/> or <see cref="Collider2D"/>: the two kinds never meet.</typeparam>
public interface IContacts<TCollider>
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
}
