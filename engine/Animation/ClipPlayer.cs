using System.Collections.Generic;

namespace GameEngine;

/// <summary>Holds named clips, and applies their blended pose on request. Callers advance the clips themselves.</summary>
public sealed class ClipPlayer : Component
{
    [Copied]
    private readonly Dictionary<string, PlayedClip> _clips = [];
    private readonly Pose _pose = new();
    private PoseWriter? _writer;
    private ClipSet? _set;

    /// <summary>Adds a clip, replacing an earlier one with the same name.</summary>
    public PlayedClip Add(AnimationClip clip, string name)
    {
        var played = new PlayedClip(clip);
        _clips[name] = played;
        _set = null;
        return played;
    }

    public void Remove(string name)
    {
        _set = null;
        _clips.Remove(name);
    }

    /// <summary>Applies the weighted blend of all enabled clips. Does nothing if none is enabled.</summary>
    public void Sample()
    {
        _set ??= CreateSet();
        _writer ??= new PoseWriter(SceneObject);
        if (_writer.Set != _set)
            _writer.Bind(_set);
        _pose.Clear(_set.Values.Length);
        var isAnyEnabled = false;
        foreach (var played in _clips.Values)
        {
            if (!played.Enabled || !(played.Weight > 0))
                continue;
            isAnyEnabled = true;
            _set.Sample(played.Clip, played.Clip.TimeInClip(played.Time), _pose, played.Weight);
        }

        if (!isAnyEnabled)
            return;
        _pose.Complete(_writer.Rest, _set.RotationCount);
        _writer.Write(_pose);
    }

    private ClipSet CreateSet()
    {
        var clips = new List<AnimationClip>();
        foreach (var played in _clips.Values)
            clips.Add(played.Clip);
        return new ClipSet(clips);
    }
}
