using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Detects trigger entries and exits once per frame, and notifies the components of both objects.</summary>
/// <remarks>No events are sent while either side is inactive, or about a destroyed collider.</remarks>
internal abstract class ContactPass<TCollider> where TCollider : Component
{
    private readonly Dictionary<(TCollider, TCollider), int> _touching = new(128);
    private readonly List<(TCollider A, TCollider B, Action<IContacts<TCollider>, TCollider> Message)> _news = new(128);
    private readonly List<(TCollider, TCollider)> _over = new(32);
    private int _pass;

    private static readonly Action<IContacts<TCollider>, TCollider> Entered = static (listener, other) => listener.TriggerEntered(other);
    private static readonly Action<IContacts<TCollider>, TCollider> Stays = static (listener, other) => listener.TriggerStays(other);
    private static readonly Action<IContacts<TCollider>, TCollider> Left = static (listener, other) => listener.TriggerLeft(other);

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
        Tell();
    }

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

    private void Tell()
    {
        foreach (var (a, b, message) in _news)
        {
            Tell(a, b, message);
            Tell(b, a, message);
        }

        _news.Clear();
    }

    private static void Tell(TCollider to, TCollider other, Action<IContacts<TCollider>, TCollider> message)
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
                message(listener, other);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception, to);
            }
        }
    }
}
