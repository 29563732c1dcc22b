using System.Collections.Generic;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

// Uses several tapped objects one after the other, in the order of the taps. Steering ends that, but a tap on the ground does not.
public sealed partial class PlayerController
{
    /// <summary>The shortest time between the uses of two objects, in seconds. Several within reach would otherwise seem to be used at once.</summary>
    private const float TurnSeconds = 0.35f;

    /// <summary>The time for which the player counts as blocked after a second in which she got no nearer to an object. The next one extends it.</summary>
    private const float BlockedSeconds = 1.5f;

    /// <summary>The tapped objects that are to be used next. The one to which the player is walking is not among them.</summary>
    private readonly List<Interactable> _waiting = [];

    /// <summary>The time until which the player counts as blocked, for example by a crowd. A tap then leads her elsewhere.</summary>
    private double _blockedUntil;

    private double _nextTurnTime;

    /// <summary>Whether the player is walking to an object after which others may follow.</summary>
    private bool IsWalkingInTurn => _targetInteractable is { IsUsedInTurn: true };

    private bool IsBlocked => Clock.Game < _blockedUntil;

    private void WaitForTurn(Interactable tapped)
    {
        // A blocked player tries the newly tapped object first.
        if (tapped != _targetInteractable && !_waiting.Contains(tapped))
            _waiting.Insert(IsBlocked ? 0 : _waiting.Count, tapped);
    }

    /// <summary>
    /// Whether tapped objects are still to be used. Children who tap wildly also tap the ground around them and where something has just been taken, but still
    /// want the objects.
    /// </summary>
    private bool HasTurnsLeft =>
        !IsBlocked
        && ((IsWalkingInTurn && _targetInteractable!.CanInteract()) || _waiting.Exists(static waiting => !waiting.IsDeleted && waiting.CanInteract()));

    /// <summary>Whether the player walks on to an object while something is pressed. If the press becomes longer than a tap, it steers her.</summary>
    private bool WalksOnWhilePressed(Physical? pressed) =>
        IsWalkingInTurn && !IsBlocked && (pressed is Interactable { IsUsedInTurn: true } || (pressed == null && HasTurnsLeft));

    /// <summary>Uses the next waiting object, or walks to it, as soon as the player is free. Called in each frame.</summary>
    private void TakeTurn()
    {
        if (_waiting.Count == 0)
            return;
        _waiting.RemoveAll(static waiting => waiting.IsDeleted || !waiting.CanInteract());
        if (IsStatic || !IsFreeToMove)
            _waiting.Clear();
        // Somebody else may have taken the object to which the player is walking.
        var isBusy = IsPressed || _currentInteractable != null || _targetInteractable?.CanInteract() == true;
        if (isBusy || _waiting.Count == 0 || Clock.Game < _nextTurnTime)
            return;

        var next = _waiting[0];
        _waiting.RemoveAt(0);
        next.PreInteract(_player);
        if (next.IsCloseEnough(_player))
            StartInteraction(next);
        else
            Approach(next);
    }

    /// <summary>
    /// Lets a press steer the player. An object to which she was walking in turn stays the next one, in case the press was only a slow tap. But if she is
    /// blocked, it becomes the last one.
    /// </summary>
    private void InterruptWalk()
    {
        if (_targetInteractable is { IsUsedInTurn: true } interrupted)
            _waiting.Insert(IsBlocked ? _waiting.Count : 0, interrupted);
        StopMoving();
        Agent.Speed = HoldMetresPerSecond;
    }
}
