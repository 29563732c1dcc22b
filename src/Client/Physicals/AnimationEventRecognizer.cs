using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>Hears the animation events of a model, and finds the row of its table that answers each.</summary>
/// <typeparam name="TRow">What a table says about one event of one clip.</typeparam>
public abstract class AnimationEventRecognizer<TRow> where TRow : class
{
    private readonly Dictionary<string, Dictionary<string, TRow>> _table;
    private readonly Dictionary<(string Clip, string Event), string> _keys = [];
    private readonly List<string> _playing = [];
    private Animator? _animator;

    private protected AnimationEventRecognizer(Scope scope, SceneObject model, Dictionary<string, Dictionary<string, TRow>> table)
    {
        Scope = scope;
        Model = model;
        _table = table;
        var trigger = model.GetBelow<AnimationEventTrigger>(inactiveToo: true).FirstOrDefault() ?? model.Add<AnimationEventTrigger>();
        foreach (var name in table.Values.SelectMany(static clip => clip.Keys).Distinct())
            trigger.AddEventTriggerListener(name, Answer);
        var listener = model.Get<EngineComponentListener>() ?? model.Add<EngineComponentListener>();
        listener.ActiveChanged += OnActiveChanged;
    }

    protected Scope Scope { get; }

    protected SceneObject Model { get; }

    /// <summary>The clip and event that were answered last: a row that comes once waits until this changes.</summary>
    protected string? LastKey { get; set; }

    protected Animator? Animator =>
        _animator.Exists() ? _animator : _animator = Model.GetBelow<Animator>(inactiveToo: true).FirstOrDefault();

    protected abstract bool IsOneOff(TRow row);

    protected abstract void Answer(string clip, string key, TRow row);

    protected virtual void OnActiveChanged(bool active)
    {
    }

    /// <summary>Layer by layer, those that fade in after those that play. The list is used again: a crowd takes many steps.</summary>
    protected List<string> GetPlayingClipnames()
    {
        _playing.Clear();
        if (!Model.Exists() || !Model.Active || Animator is not { } animator)
            return _playing;
        for (var layer = 0; layer < animator.LayerCount; layer++)
        {
            AddNames(animator.Clips(layer));
            AddNames(animator.NextClips(layer));
        }

        return _playing;
    }

    private void AddNames(IReadOnlyList<AnimationClip> clips)
    {
        for (var i = 0; i < clips.Count; i++)
            _playing.Add(clips[i].Name);
    }

    // The first playing clip that has something to say is the only one that answers.
    private void Answer(string eventName)
    {
        foreach (var clip in GetPlayingClipnames())
        {
            if (!_table.TryGetValue(clip, out var rows) || !rows.TryGetValue(eventName, out var row))
                continue;
            if (!_keys.TryGetValue((clip, eventName), out var key))
                _keys[(clip, eventName)] = key = clip + eventName;
            if (IsOneOff(row) && key == LastKey)
                continue;
            LastKey = key;
            Answer(clip, key, row);
            return;
        }
    }
}
