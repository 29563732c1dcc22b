using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Collects spoken lines and builds them all at once, as audio clips that the program loads by their paths.</summary>
public sealed class SpeechClipBuilder
{
    /// <summary>Part of the version of every step that builds speech clips. Increase the last number when the same line gives another clip.</summary>
    public const int Version = (SoundCache.Version * 10) + 186;

    private readonly SortedDictionary<string, Utterance> _lines = new(StringComparer.Ordinal);
    private readonly double _loudness;
    private readonly UtteranceSounds _sounds;

    public SpeechClipBuilder(SoundSources sources)
    {
        _loudness = new MixSettings(sources).LoudnessOf("voice");
        _sounds = new UtteranceSounds(new SpeakerCatalog(sources), new RecordingStore(sources));
    }

    /// <param name="path">The path of the clip.</param>
    /// <param name="utterance">What the clip says.</param>
    public void Add(string path, Utterance utterance) => _lines[path] = utterance;

    /// <summary>Adds the clips of all lines to the content.</summary>
    public void Build(ContentContext context)
    {
        UtteranceList.Add(context, _lines.Values);
        var clips = Workers.Map([.. _lines.Values], line => _sounds.Find(line).ToOgg(_loudness));
        foreach (var (path, clip) in _lines.Keys.Zip(clips))
            context.Add(path, nameof(AudioClip), clip);
    }
}
