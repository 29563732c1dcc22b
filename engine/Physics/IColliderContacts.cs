namespace GameEngine;

/// <summary>
/// Implemented by components that want to hear, beside a collider, which others touch it while one of the two is a trigger.
/// </summary>
public interface IColliderContacts
{
    void TriggerEntered(Collider other)
    {
    }

    /// <summary>Once a frame, from the frame after the entry on.</summary>
    void TriggerStays(Collider other)
    {
    }

    void TriggerLeft(Collider other)
    {
    }
}
