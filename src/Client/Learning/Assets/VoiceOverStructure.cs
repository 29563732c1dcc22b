using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine.Attributes;
using Tech.General;

namespace Client.Learning;

/// <summary>Describes one recording of a sentence: its voice and the words in it.</summary>
public sealed class VoiceOverStructure
{
    // Hundreds of recordings share a few voices.
    private static readonly ConcurrentDictionary<string, Type?> Voices = new();

    /// <summary>The words in the recording; empty if it suits any word.</summary>
    [ReadOnly]
    public List<string> InputWordIds = [];

    /// <summary>The full name of the voice's enumeration of asset keys.</summary>
    [ReadOnly]
    public string VoiceOverType = "";

    /// <summary>The clips from which <see cref="SerializePaths"/> gets their paths. The program loads them from <see cref="AudioClipPaths"/>.</summary>
    public List<AudioClip> AudioClips = [];

    /// <summary>The clips' paths, in playback order.</summary>
    public List<string> AudioClipPaths = [];

    /// <summary>The image from which <see cref="SerializePaths"/> gets its path. The program loads it from <see cref="ComboImagePath"/>.</summary>
    public Texture? ComboImage;

    /// <summary>The path of an image that shows the words together, or "".</summary>
    public string ComboImagePath = "";

    /// <summary>Returns the voice, or null if there is no such type.</summary>
    public Type? GetVoiceOverType() =>
        Voices.GetOrAdd(VoiceOverType, static name => AssemblyUtil.ClassParse(typeof(VoiceOverStructure), name) ?? Type.GetType(name));

    /// <summary>Fills in the paths from the assets. Not used at present.</summary>
    public void SerializePaths()
    {
        AudioClipPaths = [.. AudioClips.Select(CurriculumAssetMapExtensions.ConvertToAssetPath)];
        ComboImagePath = CurriculumAssetMapExtensions.ConvertToAssetPath(ComboImage);
    }
}
