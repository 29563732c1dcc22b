using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Detects trigger entries, trigger exits and collisions once per frame, and notifies the components of both objects.</summary>
/// <remarks>No events are sent while either side is inactive, or about a destroyed collider.</remarks>
internal abstract class ContactPass<TCollider> where TCollider : Component
{
    private readonly Dictionary<(TCollider, TCollider), int> _touching = new(128);
    private readonly List<(TCollider A, TCollider B, Message Message)> _news = new(128);
    private readonly List<(TCollider, TCollider)> _over = new(32);
    private readonly List<TCollider> _moving = [];
    private HashSet<(TCollider, TCollider)> _colliding = [];
    private HashSet<(TCollider, TCollider)> _collidedBefore = [];
    private int _pass;

    private static readonly Message Entered = static (listener, _, other) => listener.TriggerEntered(other);
    private static readonly Message Stays = static (listener, _, other) => listener.TriggerStays(other);
    private static readonly Message Left = static (listener, _, other) => listener.TriggerLeft(other);
    private static readonly Message Collided = static (listener, own, other) =>
        listener.CollisionEntered(new Contact<TCollider>(own, other));

    private delegate void Message(IContacts<TCollider> listener, TCollider own, TCollider other);

    public void Run(ReadOnlySpan<TCollider> colliders)
    {
        _pass++;
        for (var i = 0; i < colliders.Length; i++)
        {
            if (!IsTrigger(colliders[i]))
                continue;
            for (var k = 0; k < colliders.Length; k++)
            {
                // Two triggers meet once, not once from each side.
                if (k != i && (k > i || !IsTrigger(colliders[k])))
                    Test(colliders[i], colliders[k]);
            }
        }

        FindParted();
        FindCollisions(colliders);
        Tell();
    }

    /// <summary>Adds the colliders of all live bodies.</summary>
    protected abstract void CollectMoving(List<TCollider> colliders);

    /// <summary>The body to which a collider belongs, or null.</summary>
    protected abstract Component? FindBody(TCollider collider);

    protected abstract bool IsTrigger(TCollider collider);

    /// <summary>A broad-phase test that rules out most pairs cheaply.</summary>
    protected abstract bool MayTouch(TCollider a, TCollider b);

    protected abstract bool Overlap(TCollider a, TCollider b);

    private void Test(TCollider trigger, TCollider other)
    {
        if (!MayTouch(trigger, other)
            || trigger.SceneObject == other.SceneObject
            || (trigger.Get<IContacts<TCollider>>() == null && other.Get<IContacts<TCollider>>() == null)
            || !Overlap(trigger, other))
            return;
        var pair = trigger.Id < other.Id ? (trigger, other) : (other, trigger);
        _news.Add((pair.Item1, pair.Item2, _touching.ContainsKey(pair) ? Stays : Entered));
        _touching[pair] = _pass;
    }

    private void FindParted()
    {
        foreach (var (pair, seen) in _touching)
        {
            var (a, b) = pair;
            if (seen == _pass || (a.Exists() && b.Exists() && !(a.IsLive && b.IsLive)))
                continue;
            _over.Add(pair);
            if (a.Exists() && b.Exists())
                _news.Add((a, b, Left));
        }

        foreach (var pair in _over)
            _touching.Remove(pair);
        _over.Clear();
    }

    private void FindCollisions(ReadOnlySpan<TCollider> colliders)
    {
        (_colliding, _collidedBefore) = (_collidedBefore, _colliding);
        _colliding.Clear();
        _moving.Clear();
        CollectMoving(_moving);
        foreach (var moving in _moving)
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
        if (_colliding.Add(pair) && !_collidedBefore.Contains(pair))
            _news.Add((pair.Item1, pair.Item2, Collided));
    }

    private void Tell()
    {
        foreach (var (a, b, message) in _news)
        {
            Tell(a, b, message);
            Tell(b, a, message);
        }

        _news.Clear();
    }

    private static void Tell(TCollider to, TCollider other, Message message)
    {
        var components = to.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            // An earlier listener may have hidden or destroyed one of the two.
            if (!to.IsLive || !other.IsLive)
                return;
            if (components[i] is not IContacts<TCollider> listener)
                continue;
            try
            {
                message(listener, to, other);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, to);
            }
        }
    }
}
