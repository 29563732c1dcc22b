using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The base class for handlers of a model's animation events, which finds the table row of each event.</summary>
public abstract class AnimationEventRecognizer
{
    private readonly AnimationEventTrigger _eventTrigger;
    private readonly Dictionary<(string Clip, string Event), string> _keys = [];
    private readonly List<string> _playingClips = [];
    private Animator? _animator;

    protected AnimationEventRecognizer(Scope scope, SceneObject model)
    {
        Scope = scope;
        Model = model;
        _eventTrigger = model.GetBelow<AnimationEventTrigger>(inactiveToo: true).FirstOrDefault() ?? model.Add<AnimationEventTrigger>();
        var listener = model.Get<EngineComponentListener>() ?? model.Add<EngineComponentListener>();
        listener.ActiveChanged += OnActiveChanged;
    }

    protected Scope Scope { get; }

    protected SceneObject Model { get; }

    protected Animator? Animator
    {
        get
        {
            if (!_animator.Exists())
                _animator = Model.GetBelow<Animator>(inactiveToo: true).FirstOrDefault();
            return _animator;
        }
    }

    /// <summary>Returns the names of the playing clips layer by layer, with the current clips of each layer before those that it fades to.</summary>
    /// <returns>The names, or null if the model is hidden or has no animator. The list is reused by the next call.</returns>
    public List<string>? GetPlayingClipnames()
    {
        if (!Model.Exists() || !Model.Active || Animator is not { } animator)
            return null;
        _playingClips.Clear();
        for (var layer = 0; layer < animator.LayerCount; layer++)
        {
            AddNames(animator.Clips(layer));
            AddNames(animator.NextClips(layer));
        }

        return _playingClips;
    }

    protected virtual void OnActiveChanged(bool active)
    {
    }

    /// <summary>Subscribes a handler to each event that a table contains.</summary>
    protected void Listen<TRow>(Dictionary<string, Dictionary<string, TRow>> table, Action<string> trigger)
    {
        foreach (var eventName in table.Values.SelectMany(static rows => rows.Keys).Distinct())
            _eventTrigger.AddEventTriggerListener(eventName, trigger);
    }

    /// <summary>Finds the row of an event that belongs to the first playing clip that has one.</summary>
    /// <param name="lastKey">The key of the row that was triggered last. A one-off row with this key is skipped.</param>
    /// <returns>The row with its clip and its key, which joins the names of clip and event; null if no row is to be triggered.</returns>
    protected (string Clip, string Key, TRow Row)? FindRow<TRow>(
        Dictionary<string, Dictionary<string, TRow>> table, string eventName, string? lastKey, Func<TRow, bool> isOneOff)
    {
        if (GetPlayingClipnames() is not { } clips)
            return null;
        foreach (var clip in clips)
        {
            if (!table.TryGetValue(clip, out var rows) || !rows.TryGetValue(eventName, out var row))
                continue;
            var key = KeyOf(clip, eventName);
            if (!isOneOff(row) || key != lastKey)
                return (clip, key, row);
        }

        return null;
    }

    private void AddNames(IReadOnlyList<AnimationClip> clips)
    {
        for (var i = 0; i < clips.Count; i++)
            _playingClips.Add(clips[i].Name);
    }

    // Cached, because every footstep of a crowd needs its key.
    private string KeyOf(string clip, string eventName)
    {
        if (_keys.TryGetValue((clip, eventName), out var known))
            return known;
        var key = clip + eventName;
        _keys[(clip, eventName)] = key;
        return key;
    }
}
