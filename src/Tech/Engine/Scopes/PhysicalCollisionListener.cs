/*
 * Relays one collider's contacts to the physical set by Initialize, after looking up the other
 * collider's owner in the active scopes.
 */
using GameEngine;

namespace Tech.Engine;

/// <summary>Forwards a collider's contacts to its physical.</summary>
public sealed class PhysicalCollisionListener : ScriptComponent, IContacts<Collider>
{
    private Physical _physical = null!;
    private Collider _collider = null!;

    /// <summary>
    /// Must run before a contact arrives, as both fields are null until then.
    /// </summary>
    public void Initialize(Physical physical, Collider collider)
    {
        _physical = physical;
        _collider = collider;
    }

    /// <summary>
    /// Passes null if no active scope has registered the other collider.
    /// </summary>
    public void TriggerEntered(Collider other) => _physical.OnTriggerEnter(Scope.GetPhysical(other));

    public void TriggerStays(Collider other) => _physical.OnTriggerStay(Scope.GetPhysical(other));

    public void TriggerLeft(Collider other) => _physical.OnTriggerExit(Scope.GetPhysical(other));

    /// <summary>
    /// Also passes its own collider, which tells a physical with several which was hit.
    /// </summary>
    public void CollisionEntered(Contact<Collider> collision) =>
        _physical.OnCollisionEnter(Scope.GetPhysical(collision.Other), collision, _collider);
}
