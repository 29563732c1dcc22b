using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Detects trigger events and collisions once per frame, and notifies the components on both objects.</summary>
/// <remarks>No notification is sent if one of the two colliders is inactive or destroyed.</remarks>
internal abstract class ContactPass<TCollider> where TCollider : Component
{
    private delegate void Notification(IContacts<TCollider> listener, TCollider other);

    private static readonly Notification Entered = static (listener, other) => listener.TriggerEntered(other);
    private static readonly Notification Stays = static (listener, other) => listener.TriggerStays(other);
    private static readonly Notification Left = static (listener, other) => listener.TriggerLeft(other);
    private static readonly Notification Collided = static (listener, other) => listener.CollisionEntered(new Contact<TCollider>(other));

    /// <summary>The overlapping pairs with at least one trigger, each with the number of the last pass in which the two overlapped.</summary>
    private readonly Dictionary<(TCollider, TCollider), int> _touching = new(128);
    private readonly List<(TCollider A, TCollider B, Notification Notification)> _notifications = new(128);
    private readonly List<(TCollider, TCollider)> _endedPairs = new(32);
    private readonly List<TCollider> _movingColliders = [];
    private HashSet<(TCollider, TCollider)> _colliding = [];
    private HashSet<(TCollider, TCollider)> _previouslyColliding = [];
    private int _passNumber;

    public void Run(ReadOnlySpan<TCollider> colliders)
    {
        _passNumber++;
        for (var i = 0; i < colliders.Length; i++)
        {
            if (!IsTrigger(colliders[i]))
                continue;
            for (var k = 0; k < colliders.Length; k++)
            {
                // Test two triggers only once, not once from each side.
                if (k != i && (k > i || !IsTrigger(colliders[k])))
                    TestTrigger(colliders[i], colliders[k]);
            }
        }

        FindExits();
        FindCollisions(colliders);
        Notify();
    }

    /// <summary>Adds the colliders of all live bodies.</summary>
    protected abstract void CollectMoving(List<TCollider> colliders);

    /// <summary>Returns the body to which a collider belongs, or null.</summary>
    protected abstract Component? FindBody(TCollider collider);

    protected abstract bool IsTrigger(TCollider collider);

    /// <summary>A broad-phase test that rules out most pairs cheaply.</summary>
    protected abstract bool MayTouch(TCollider a, TCollider b);

    protected abstract bool Overlap(TCollider a, TCollider b);

    private void TestTrigger(TCollider trigger, TCollider other)
    {
        if (!MayTouch(trigger, other)
            || trigger.SceneObject == other.SceneObject
            || (trigger.Get<IContacts<TCollider>>() == null && other.Get<IContacts<TCollider>>() == null)
            || !Overlap(trigger, other))
            return;
        var pair = trigger.Id < other.Id ? (trigger, other) : (other, trigger);
        _notifications.Add((pair.Item1, pair.Item2, _touching.ContainsKey(pair) ? Stays : Entered));
        _touching[pair] = _passNumber;
    }

    private void FindExits()
    {
        foreach (var (pair, lastPass) in _touching)
        {
            var (a, b) = pair;
            if (lastPass == _passNumber)
                continue;
            var bothExist = a.Exists() && b.Exists();
            // A pair with an inactive collider is kept, so that the exit is reported if it is active again elsewhere.
            if (bothExist && !(a.IsLive && b.IsLive))
                continue;
            _endedPairs.Add(pair);
            if (bothExist)
                _notifications.Add((a, b, Left));
        }

        foreach (var pair in _endedPairs)
            _touching.Remove(pair);
        _endedPairs.Clear();
    }

    private void FindCollisions(ReadOnlySpan<TCollider> colliders)
    {
        (_colliding, _previouslyColliding) = (_previouslyColliding, _colliding);
        _colliding.Clear();
        _movingColliders.Clear();
        CollectMoving(_movingColliders);
        foreach (var moving in _movingColliders)
        {
            if (IsTrigger(moving) || !moving.IsLive)
                continue;
            foreach (var other in colliders)
                TestCollision(moving, other);
        }
    }

    private void TestCollision(TCollider moving, TCollider other)
    {
        if (IsTrigger(other)
            || !MayTouch(moving, other)
            || (moving.Get<IContacts<TCollider>>() == null && other.Get<IContacts<TCollider>>() == null)
            || FindBody(moving) == FindBody(other)
            || !Overlap(moving, other))
            return;
        var pair = moving.Id < other.Id ? (moving, other) : (other, moving);
        if (_colliding.Add(pair) && !_previouslyColliding.Contains(pair))
            _notifications.Add((pair.Item1, pair.Item2, Collided));
    }

    private void Notify()
    {
        foreach (var (a, b, notification) in _notifications)
        {
            Notify(a, b, notification);
            Notify(b, a, notification);
        }

        _notifications.Clear();
    }

    private static void Notify(TCollider to, TCollider other, Notification notification)
    {
        var components = to.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            // An earlier listener may have deactivated or destroyed one of the two.
            if (!to.IsLive || !other.IsLive)
                return;
            if (components[i] is not IContacts<TCollider> listener)
                continue;
            try
            {
                notification(listener, other);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, to);
            }
        }
    }
}
