using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A part of a scene object: what it looks like, how it moves, what it does.</summary>
public abstract class Component : EngineObject
{
    private bool _enabled = true;
    private bool _created;
    private bool _live;

    /// <summary>The object that this component belongs to.</summary>
    public SceneObject SceneObject { get; private set; } = null!;

    public Transform Transform => SceneObject.Transform;

    /// <summary>The name of the object.</summary>
    public override string Name
    {
        get => SceneObject?.Name ?? "";
        set => SceneObject.Name = value;
    }

    /// <summary>The component's own switch. It acts only while its object is active too.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value || IsDestroyed)
                return;
            _enabled = value;
            UpdateLife();
        }
    }

    /// <summary>Whether the component acts: enabled, and its object active in its scene.</summary>
    public bool IsLive => _live;

    public T? Get<T>() where T : class => SceneObject.Get<T>();

    public IReadOnlyList<T> GetAll<T>() where T : class => SceneObject.GetAll<T>();

    public List<T> GetBelow<T>(bool inactiveToo = false) where T : class => SceneObject.GetBelow<T>(inactiveToo);

    public override string ToString() => $"{Name} ({GetType().Name})";

    /// <summary>The settings that a template has filled: copies take them over, however private they are.</summary>
    internal IReadOnlyList<Setting> Authored { get; set; } = [];

    /// <summary>The first call that a component gets, also on an object that never wakes.</summary>
    internal virtual void Join(SceneObject owner) => SceneObject = owner;

    /// <summary>Wakes the component at the first call, and brings it in line with its switch and its object.</summary>
    internal void UpdateLife()
    {
        if (IsDestroyed)
            return;
        var active = SceneObject.ActiveInScene;
        if (active && !_created)
        {
            _created = true;
            Created();
            Guard(static component => component.CallWake());
            // Waking may have switched things off again or destroyed them.
            if (IsDestroyed)
                return;
            active = SceneObject.ActiveInScene;
        }

        var live = active && _enabled && _created;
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

    /// <summary>The engine's own part of waking; runs before any hook of a program's class.</summary>
    internal virtual void Created()
    {
    }

    /// <summary>The engine's own part of being switched on; runs before the hook.</summary>
    internal virtual void OnActivated()
    {
    }

    /// <summary>The engine's own part of being switched off; runs after the hook.</summary>
    internal virtual void OnDeactivated()
    {
    }

    /// <summary>The engine's own part of ending; runs after the hook, also if the component never woke.</summary>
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

    /// <summary>Runs a hook; what it throws ends that hook alone and goes to the log.</summary>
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
        SwitchOffForGood();
        End();
        SceneObject.Forget(this);
    }

    /// <summary>First half of the end: from here on the component is gone for everybody who asks.</summary>
    internal void SwitchOffForGood()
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

    /// <summary>Second half of the end.</summary>
    internal void End()
    {
        if (_created)
            Guard(static component => component.CallRemoved());
        OnDestroyed();
    }
}
