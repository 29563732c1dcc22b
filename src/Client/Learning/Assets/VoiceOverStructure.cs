using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using GameEngine;
using Tech.General;

namespace Client.Learning;

/// <summary>One recording of a sentence: who speaks, and which words are in it.</summary>
public sealed class VoiceOverStructure
{
    // Hundreds of recordings share a few voices.
    private static readonly ConcurrentDictionary<string, Type?> Voices = new();

    /// <summary>None: it fits whatever the words are.</summary>
    public List<string> InputWordIds = [];

    /// <summary>The full name of the voice's enumeration of asset keys.</summary>
    public string VoiceOverType = "";

    /// <summary>For authors, like <see cref="ComboImage"/>.</summary>
    public List<AudioClip> AudioClips = [];

    /// <summary>In the order in which they are played.</summary>
    public List<string> AudioClipPaths = [];

    public Texture? ComboImage;

    /// <summary>A picture of the words together, or "".</summary>
    public string ComboImagePath = "";

    /// <summary>The voice, or null if there is no such type.</summary>
    public Type? GetVoiceOverType() =>
        Voices.GetOrAdd(VoiceOverType, static name => AssemblyUtil.ClassParse(typeof(VoiceOverStructure), name) ?? Type.GetType(name));

    public void SerializePaths()
    {
        AudioClipPaths = [.. AudioClips.Select(CurriculumAssetMapExtensions.ConvertToAssetPath)];
        ComboImagePath = CurriculumAssetMapExtensions.ConvertToAssetPath(ComboImage);
    }
}
