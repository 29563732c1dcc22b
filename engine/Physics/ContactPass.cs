using System;
using System.Collections.Generic;
using Jitter2.Collision;

namespace GameEngine;

/// <summary>Finds out once a frame who has entered and left which trigger, and tells the components beside both.</summary>
/// <remarks>Nothing is told while one side is hidden, and nothing ever of a destroyed one.</remarks>
internal sealed class ContactPass
{
    private readonly Dictionary<(Collider, Collider), int> _touching = new(128);
    private readonly List<(Collider A, Collider B, Action<IColliderContacts, Collider> Message)> _news = new(128);
    private readonly List<(Collider, Collider)> _over = new(32);
    private int _pass;

    private static readonly Action<IColliderContacts, Collider> Entered = static (listener, other) => listener.TriggerEntered(other);
    private static readonly Action<IColliderContacts, Collider> Stays = static (listener, other) => listener.TriggerStays(other);
    private static readonly Action<IColliderContacts, Collider> Left = static (listener, other) => listener.TriggerLeft(other);

    public void Run(ReadOnlySpan<Collider> colliders)
    {
        _pass++;
        for (var i = 0; i < colliders.Length; i++)
        {
            if (!colliders[i].IsTrigger)
                continue;
            for (var k = 0; k < colliders.Length; k++)
            {
                // Two triggers meet once, not once from each side.
                if (k != i && (k > i || !colliders[k].IsTrigger))
                    Test(colliders[i], colliders[k]);
            }
        }

        FindParted();
        Tell();
    }

    private void Test(Collider trigger, Collider other)
    {
        if (!trigger.Bounds.Intersects(other.Bounds)
            || trigger.SceneObject == other.SceneObject
            || (trigger.Get<IColliderContacts>() == null && other.Get<IColliderContacts>() == null)
            || !NarrowPhase.Overlap(trigger.Solid, other.Solid, Jitter2.LinearMath.JQuaternion.Identity, default))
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

    private void Tell()
    {
        foreach (var (a, b, message) in _news)
        {
            Tell(a, b, message);
            Tell(b, a, message);
        }

        _news.Clear();
    }

    private static void Tell(Collider to, Collider other, Action<IColliderContacts, Collider> message)
    {
        var components = to.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            // An earlier listener may have hidden or destroyed one of the two.
            if (!to.IsLive || !other.IsLive)
                return;
            if (components[i] is not IColliderContacts listener)
                continue;
            try
            {
                message(listener, other);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, to);
            }
        }
    }
}
