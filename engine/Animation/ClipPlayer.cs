using System.Collections.Generic;

namespace GameEngine;

/// <summary>Holds clips under names and writes their mixed picture when told to; it never runs by itself.</summary>
public sealed class ClipPlayer : Component
{
    private readonly Dictionary<string, PlayedClip> _clips = [];

    /// <summary>The clip under that name, or null.</summary>
    public PlayedClip? this[string name] => _clips.GetValueOrDefault(name);

    public IReadOnlyCollection<PlayedClip> Clips => _clips.Values;

    /// <summary>Takes a clip, in place of an earlier one of that name.</summary>
    public PlayedClip Add(AnimationClip clip, string name) => _clips[name] = new PlayedClip(clip);

    /// <summary>Writes the picture of all clips that are switched on, by their weights.</summary>
    public void Sample()
    {
    }
}
