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
    public const int Version = (SoundCache.Version * 10) + 180;

    /// <summary>The decibels by which single phonemes are quieter than words. They are held longer, and a loud "s" hurts.</summary>
    public const double PhonemeAttenuation = 1;

    private readonly SortedDictionary<string, (string Speaker, string Text, string? Lexicon)> _lines = new(StringComparer.Ordinal);
    private readonly SoundCache _cache = new(SoundStep.CacheFolder);
    private readonly SpeakerCatalog _speakers;
    private readonly double _loudness;
    private readonly SpeechSynthesizer _speech;

    public SpeechClipBuilder(SoundSources sources)
    {
        _speakers = new SpeakerCatalog(sources);
        _loudness = new MixSettings(sources).LoudnessOf("voice");
        _speech = new SpeechSynthesizer(_cache);
    }

    /// <param name="path">The path of the clip.</param>
    /// <param name="speaker">The name of a speaker in <c>sounds/cast.json</c>.</param>
    /// <param name="text">Words, or phonemes between slashes, as in "/s/".</param>
    /// <param name="lexicon">An entry of flite's lexicon, for a word with another pronunciation than the speech program's.</param>
    public void Add(string path, string speaker, string text, string? lexicon = null) => _lines[path] = (speaker, text, lexicon);

    /// <summary>Adds the clips of all lines to the content: recordings where there are any, and otherwise synthetic speech.</summary>
    public void Build(ContentContext context)
    {
        foreach (var (path, file) in VoiceRecording.Find(context, _lines.Keys))
        {
            var loudness = LoudnessOf(_lines[path].Text);
            _lines.Remove(path);
            context.Add(path, nameof(AudioClip), Encode(VoiceRecording.Read(context, file), loudness));
        }

        var clips = Workers.Map([.. _lines.Values], line => Synthesize(line.Speaker, line.Text, line.Lexicon));
        foreach (var (path, clip) in _lines.Keys.Zip(clips))
            context.Add(path, nameof(AudioClip), clip);
    }

    /// <summary>The loudness of a clip in LUFS.</summary>
    private double LoudnessOf(string text) => _loudness - (text[0] == '/' ? PhonemeAttenuation : 0);

    private byte[] Synthesize(string speakerName, string text, string? lexicon)
    {
        var speaker = _speakers[speakerName];
        var loudness = LoudnessOf(text);
        var source = $"clip {SoundPacker.DescribeEncoding(BusKind.Voice)} {speaker.DescribeSpeech(text)} {text} {lexicon} {loudness}";
        return _cache.Get(source, () => Encode(_speech.Speak(speaker, text, lexicon), loudness));
    }

    private static byte[] Encode(AudioClip speech, double loudness) => SoundPacker.EncodeSpeech(SpeechSynthesizer.LimitFrequency(speech), loudness);
}
