using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Collects what has to be spoken, and records all of it at once: clips that the program plays by themselves.</summary>
public sealed class SpeechClipBuilder
{
    /// <summary>Part of the version of every step that records: raise it when the same line gives another recording.</summary>
    public const int Version = (SoundCache.Version * 10) + 1;

    /// <summary>A single sound is held longer than in a word, and hisses: at full level it would sting.</summary>
    public const double BelowWords = 5;

    private readonly SortedDictionary<string, (string Speaker, string Text, string? Lexicon)> _lines = new(StringComparer.Ordinal);
    private readonly SoundCache _cache = new(SoundStep.CacheFolder);
    private readonly SpeakerCatalog _cast;
    private readonly double _loudness;
    private readonly SpeechSynthesizer _speech;

    public SpeechClipBuilder(SoundSources sources)
    {
        _cast = new SpeakerCatalog(sources);
        _loudness = new MixSettings(sources)["voice"];
        _speech = new SpeechSynthesizer(_cache);
    }

    /// <param name="path">The asset that the recording becomes.</param>
    /// <param name="speaker">Somebody of the cast.</param>
    /// <param name="text">Words, or one sound as "/s/".</param>
    /// <param name="lexicon">How a word in it is pronounced, if the speech program would say it otherwise.</param>
    public void Add(string path, string speaker, string text, string? lexicon = null) => _lines[path] = (speaker, text, lexicon);

    public void Record(ContentContext context)
    {
        var recordings = Workers.Map([.. _lines.Values], line => Record(line.Speaker, line.Text, line.Lexicon));
        foreach (var (path, bytes) in _lines.Keys.Zip(recordings))
            context.Add(path, nameof(AudioClip), bytes);
    }

    private byte[] Record(string speaker, string text, string? lexicon)
    {
        var loudness = _loudness - (text[0] == '/' ? BelowWords : 0);
        var source = $"clip {SoundPacker.Encoding} {_cast[speaker]} {text} {lexicon} {loudness}";
        return _cache.Get(source, () => SoundPacker.Ogg(_speech.Speak(_cast[speaker], text, lexicon), loudness));
    }
}
