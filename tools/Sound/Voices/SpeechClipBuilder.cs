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
    public const int Version = (SoundCache.Version * 10) + 182;

    /// <summary>The decibels by which single phonemes are quieter than words. They are held longer, and a loud "s" hurts.</summary>
    public const double PhonemeAttenuation = 1;

    private readonly SortedDictionary<string, (Utterance Utterance, string? Lexicon)> _lines = new(StringComparer.Ordinal);
    private readonly SoundCache _cache = new(SoundStep.CacheFolder);
    private readonly SpeakerCatalog _speakers;
    private readonly double _loudness;
    private readonly SpeechSynthesizer _speech;
    private readonly RecordingStore _recordings;

    public SpeechClipBuilder(SoundSources sources)
    {
        _speakers = new SpeakerCatalog(sources);
        _loudness = new MixSettings(sources).LoudnessOf("voice");
        _speech = new SpeechSynthesizer(_cache);
        _recordings = new RecordingStore(sources);
    }

    /// <param name="path">The path of the clip.</param>
    /// <param name="utterance">What the clip says.</param>
    /// <param name="lexicon">An entry of flite's lexicon, for a word with another pronunciation than the speech program's.</param>
    public void Add(string path, Utterance utterance, string? lexicon = null) => _lines[path] = (utterance, lexicon);

    /// <summary>
    /// Adds the clips of all lines to the content. A file at the path of a clip takes precedence over the recording of its text, and only lines without
    /// either are synthesised.
    /// </summary>
    public void Build(ContentContext context)
    {
        foreach (var (path, file) in VoiceRecording.Find(context, _lines.Keys))
        {
            var loudness = LoudnessOf(_lines[path].Utterance);
            _lines.Remove(path);
            context.Add(path, nameof(AudioClip), Encode(VoiceRecording.Read(context, file), loudness));
        }

        UtteranceList.Add(context, _lines.Values.Select(static line => line.Utterance));
        var clips = Workers.Map([.. _lines.Values], line => _recordings.Find(line.Utterance)?.ToOgg() ?? Synthesize(line.Utterance, line.Lexicon));
        foreach (var (path, clip) in _lines.Keys.Zip(clips))
            context.Add(path, nameof(AudioClip), clip);
    }

    /// <summary>The loudness of a clip in LUFS.</summary>
    private double LoudnessOf(Utterance utterance) => _loudness - (utterance.IsPhoneme ? PhonemeAttenuation : 0);

    private byte[] Synthesize(Utterance utterance, string? lexicon)
    {
        var speaker = _speakers[utterance.Speaker];
        var text = utterance.Text;
        var loudness = LoudnessOf(utterance);
        var source = $"clip {SoundPacker.DescribeEncoding(BusKind.Voice)} {speaker.DescribeSpeech(text)} {text} {lexicon} {loudness}";
        return _cache.Get(source, () => Encode(_speech.Speak(speaker, text, lexicon), loudness));
    }

    private static byte[] Encode(AudioClip speech, double loudness) => SoundPacker.EncodeSpeech(SpeechSynthesizer.LimitFrequency(speech), loudness);
}
