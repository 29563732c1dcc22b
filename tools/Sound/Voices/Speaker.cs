using System.Collections.Generic;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>A speaker of <c>sounds/cast.json</c>: a synthetic voice and how it is changed.</summary>
public sealed partial record Speaker
{
    /// <summary>The name of a flite voice. Speakers without any voice use the narrator's voice model, which is the clearest.</summary>
    public string? Flite { get; init; }

    /// <summary>The name of an espeak-ng voice, for languages other than English.</summary>
    public string? Espeak { get; init; }

    /// <summary>Whether <see cref="UkrainianPhonemes"/> converts the texts for espeak-ng.</summary>
    [JsonPropertyName("ukrainian")]
    public bool SpeaksUkrainian { get; init; }

    /// <summary>The phonemes of espeak-ng for words that its voice pronounces wrongly. The words are in small letters.</summary>
    [JsonPropertyName("says")]
    public IReadOnlyDictionary<string, string> Pronunciations { get; init; } = new Dictionary<string, string>();

    /// <summary>The mean pitch in hertz; 0 keeps that of the voice.</summary>
    public double Hz { get; init; }

    /// <summary>The factor by which the formants are raised, as those of a child are. The pitch stays.</summary>
    [JsonPropertyName("small")]
    public double FormantShift { get; init; } = 1;

    /// <summary>The factor by which speech takes longer.</summary>
    [JsonPropertyName("slow")]
    public double DurationStretch { get; init; } = 1;

    /// <summary>The factor by which the pitch varies more than in the voice model's recordings.</summary>
    [JsonPropertyName("lively")]
    public double IntonationRange { get; init; } = 1;

    /// <summary>The decibels by which the highest frequencies are raised, which an "s" or an "f" needs. Recordings of some flite voices lack them.</summary>
    [JsonPropertyName("treble")]
    public double TrebleDecibels { get; init; }

    /// <summary>The strength of a metallic echo, from 0 to 1.</summary>
    [JsonPropertyName("metal")]
    public double MetallicEcho { get; init; }

    /// <summary>The voices of the recorder's speech model whose mean speaks the recordings; null if the speaker is always synthetic.</summary>
    public string? Voice { get; init; }

    /// <summary>The factor by which pitch and formants of the recorded voice are raised.</summary>
    public double Raise { get; init; } = 1;

    /// <summary>The mean pitch of the recorded voice in hertz, which also needs to be higher for a child; 0 keeps that of the voice.</summary>
    public double Pitch { get; init; }

    public bool IsRecorded => Voice != null;

    /// <summary>Describes how the speaker says a text, for the keys of cached sounds.</summary>
    public string DescribeSpeech(string text)
    {
        var description = Describe(SpeechSynthesizer.VersionFor(this, text));
        var spelling = SpellForVoice(text);
        return spelling == text ? description : $"{description} {spelling}";
    }

    /// <summary>Respells words that the voice would pronounce wrongly. An espeak-ng voice takes phonemes in double brackets.</summary>
    public string SpellForVoice(string text)
    {
        if (Espeak == null)
            return EnglishSpelling.Respell(text);
        if (SpeaksUkrainian)
            return UkrainianPhonemes.Transcribe(text);
        return Pronunciations.Count == 0 ? text : Word().Replace(text, SpellWord);
    }

    /// <summary>Describes how the speaker sings, for the keys of cached sounds.</summary>
    public string DescribeSinging() => Describe(SingingSynthesizer.Version);

    private string SpellWord(Match word) =>
        Pronunciations.TryGetValue(word.Value.ToLowerInvariant(), out var phonemes) ? $"[[{phonemes}]]" : word.Value;

    private string Describe(int version) => $"Speaker {{ Version = {version}, Flite = {Flite}, Espeak = {Espeak}, Hz = {Hz}, "
        + $"Small = {FormantShift}, Slow = {DurationStretch}, Lively = {IntonationRange}, Metal = {MetallicEcho}{DescribeTreble()} }}";

    /// <summary>Leaves out the usual value, so that the cached sounds of most speakers remain valid.</summary>
    private string DescribeTreble() => TrebleDecibels == 0 ? "" : $", Treble = {TrebleDecibels}";

    [GeneratedRegex(@"[\p{L}\p{M}]+")]
    private static partial Regex Word();
}
