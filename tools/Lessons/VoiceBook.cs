using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.General;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Collects what has to be spoken, and records all of it at once.</summary>
internal sealed class VoiceBook(ContentContext context)
{
    private const string Folder = "Activities/VoiceOver/";

    private readonly Dictionary<string, (string Speaker, string Text, string? Lexicon)> _lines = new(StringComparer.Ordinal);

    /// <summary>Has somebody say something in one kind of English.</summary>
    /// <param name="voice">The enumeration of the voice's recordings.</param>
    /// <param name="name">What the recording is called in all kinds of English.</param>
    /// <param name="lexicon">How a word in it is pronounced, if the speech program would say it otherwise.</param>
    /// <returns>The path by which the program asks for it.</returns>
    public string Say(string voice, string name, string text, string culture, string? lexicon)
    {
        name = AssetHelper.SanitizeMemberName(name);
        _lines[$"{Folder}{voice}/Localised/{culture}/{name}"] = (voice == "Student" ? "girl" : voice.ToLowerInvariant(), text, lexicon);
        return $"{Folder}{voice}/{name}.wav";
    }

    /// <summary>A single sound, which is the same in all kinds of English.</summary>
    public string Sound(string speech)
    {
        var path = $"{Folder}Phonemes/{speech.Replace(' ', '-')}";
        _lines[path] = ("narrator", $"/{speech}/", null);
        return path + ".wav";
    }

    public void Record()
    {
        var cast = new Cast(new SoundSources(file => context.Exists(file) ? context.ReadText(file) : null, context.List));
        var speech = new SpeechMaker(new SoundCache(SoundStep.CacheFolder));
        var cache = new SoundCache(SoundStep.CacheFolder);
        var clips = _lines.AsParallel().AsOrdered().Select(line =>
        {
            var (speaker, text, lexicon) = line.Value;
            return (line.Key, Bytes: cache.Get($"ogg {cast[speaker]} {text} {lexicon}", () => SoundPacker.Ogg(speech.Speak(cast[speaker], text, lexicon))));
        });
        foreach (var (path, bytes) in clips)
            context.Add(path, nameof(AudioClip), bytes);
    }
}
