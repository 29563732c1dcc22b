/*
 * Turns collision callbacks into events for the player alone, and remembers between enter and exit
 * that the player is inside, which the proximity check reads.
 */
using System;
using Client.EditorWorldData;
using Client.Physicals;
using Tech.Engine;

namespace Client.Areas.Triggers;

/// <summary>A trigger that raises events when the player enters and leaves it.</summary>
public abstract class AreaTrigger(Scope scope, RuntimeObjectTrigger data) : Trigger(scope, data)
{
    private bool _playerIsInside;

    public event Action<AreaTrigger>? OnPlayerEntered;

    public event Action<AreaTrigger>? OnPlayerExited;

    /// <summary>
    /// Being inside suffices whatever the base check says, which matters for a doorway, whose
    /// InteractRange is 0.
    /// </summary>
    public override bool IsCloseEnough(Actor actor) => _playerIsInside || base.IsCloseEnough(actor);

    public override void OnTriggerEnter(Physical? otherPhysical)
    {
        if (otherPhysical is not Player)
            return;
        // Set before the event, so a handler that calls IsCloseEnough already gets true.
        _playerIsInside = true;
        OnPlayerEntered?.Invoke(this);
    }

    public override void OnTriggerExit(Physical? otherPhysical)
    {
        if (otherPhysical is not Player)
            return;
        _playerIsInside = false;
        OnPlayerExited?.Invoke(this);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
    }
}
