using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A part of a scene object that gives it an appearance or behaviour, such as a renderer, a collider or a script.</summary>
public abstract class Component : EngineObject
{
    private bool _enabled = true;
    private bool _created;
    private bool _live;

    /// <summary>The object that this component belongs to.</summary>
    public SceneObject SceneObject { get; private set; } = null!;

    public Transform Transform => SceneObject.Transform;

    /// <summary>The name of the component's object.</summary>
    public override string Name
    {
        get => SceneObject?.Name ?? "";
        set => SceneObject.Name = value;
    }

    /// <summary>Whether the component is enabled. It runs only while its object is active too.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value || IsDestroyed)
                return;
            _enabled = value;
            UpdateLiveState();
        }
    }

    /// <summary>Whether the component is enabled and its object is active in its scene.</summary>
    public bool IsLive => _live;

    /// <summary>The settings that clones copy only because a template has set them, such as private fields.</summary>
    internal IReadOnlyList<Setting> AuthoredSettings { get; set; } = [];

    public T? Get<T>() where T : class => SceneObject.Get<T>();

    public List<T> GetBelow<T>(bool inactiveToo = false) where T : class => SceneObject.GetBelow<T>(inactiveToo);

    /// <summary>The nearest component of a type on this object or above it, or null.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var current = Transform; current != null; current = current.Parent)
        {
            if (current.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    public override string ToString() => $"{Name} ({GetType().Name})";

    /// <summary>Attaches the component to its object. This is its first call, even if the object is never activated.</summary>
    internal virtual void AttachTo(SceneObject owner) => SceneObject = owner;

    /// <summary>Wakes the component if necessary, and activates or deactivates it to match its own and its object's state.</summary>
    internal void UpdateLiveState()
    {
        if (IsDestroyed)
            return;
        var active = SceneObject.ActiveInScene;
        if (active && !_created)
        {
            _created = true;
            OnCreated();
            Guard(static component => component.CallWake());
            // Waking may have deactivated or destroyed the component.
            if (IsDestroyed)
                return;
            active = SceneObject.ActiveInScene;
        }

        var live = active && _enabled;
        if (live == _live)
            return;
        _live = live;
        if (live)
        {
            OnActivated();
            Guard(static component => component.CallSwitchedOn());
        }
        else
        {
            Guard(static component => component.CallSwitchedOff());
            OnDeactivated();
        }
    }

    /// <summary>The first phase of destruction, after which the component counts as destroyed.</summary>
    internal void BeginDestroy()
    {
        if (IsDestroyed)
            return;
        IsDestroyed = true;
        if (!_live)
            return;
        _live = false;
        Guard(static component => component.CallSwitchedOff());
        OnDeactivated();
    }

    /// <summary>The second phase of destruction.</summary>
    internal void FinishDestroy()
    {
        if (_created)
            Guard(static component => component.CallRemoved());
        OnDestroyed();
    }

    /// <summary>The engine's hook for waking; runs before any script hook.</summary>
    internal virtual void OnCreated()
    {
    }

    /// <summary>The engine's hook for activation; runs before the script hook.</summary>
    internal virtual void OnActivated()
    {
    }

    /// <summary>The engine's hook for deactivation; runs after the script hook.</summary>
    internal virtual void OnDeactivated()
    {
    }

    /// <summary>The engine's hook for destruction; runs after the script hook, even if the component never woke.</summary>
    internal virtual void OnDestroyed()
    {
    }

    private protected virtual void CallWake()
    {
    }

    private protected virtual void CallSwitchedOn()
    {
    }

    private protected virtual void CallSwitchedOff()
    {
    }

    private protected virtual void CallRemoved()
    {
    }

    /// <summary>Runs a hook, logging any exception instead of propagating it.</summary>
    private protected void Guard(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception, this);
        }
    }

    private protected override void DestroyNow()
    {
        BeginDestroy();
        FinishDestroy();
        SceneObject.RemoveDestroyed(this);
    }
}
