using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Sound;

/// <summary>A text that a speaker says or sings in one variety of English, or in the language of the speaker.</summary>
/// <param name="Speaker">The name of a speaker in <c>sounds/cast.json</c>.</param>
/// <param name="Text">The spoken words, or phonemes between slashes, as in "/s/".</param>
/// <param name="Culture">The variety of English, which is one of <see cref="Cultures.All"/>. Speakers of other languages ignore it.</param>
/// <param name="Score">The words with their notes as <see cref="SungScore"/> writes them; "" if the text is spoken.</param>
public sealed partial record Utterance(string Speaker, string Text, string Culture = Cultures.British, string Score = "")
{
    private static readonly HashSet<string> Noises =
        new(StringComparer.OrdinalIgnoreCase) { "aaah", "awooo", "brr", "grr", "hiss", "hmm", "squeak", "waa", "wheee", "zzz" };

    /// <summary>The folder of the recordings in this voice: "narrator.en-UK", or "tutor.es" for a speaker of Spanish.</summary>
    public string Voice => SpeaksEnglish ? $"{Speaker}.{Culture}" : Speaker;

    /// <summary>Whether the speaker speaks English. All others are named after their language, such as "tutor.es".</summary>
    public bool SpeaksEnglish => !Speaker.Contains('.');

    /// <summary>The language of the speaker, such as "en" or "es".</summary>
    public string Language => SpeaksEnglish ? "en" : Speaker[(Speaker.IndexOf('.') + 1)..];

    public bool IsSung => Score.Length > 0;

    public IReadOnlyList<SungWord> SungWords => SungScore.ReadWords(Score);

    /// <summary>The <see cref="Song.Reverb"/> of the song in which the text is sung.</summary>
    public double Reverb => SungScore.ReadReverb(Score);

    /// <summary>What distinguishes the recordings of a voice: the text, and the score if it is sung.</summary>
    public string Key => IsSung ? $"{Text}\n{Score}" : Text;

    public bool IsPhoneme => Text is ['/', .., '/'];

    /// <summary>Whether the text consists of words that the recorder could say. Single phonemes and noises can only be imported.</summary>
    public bool IsRecordable => !IsPhoneme && !Word().Matches(Text).All(static word => Noises.Contains(word.Value));

    public static Utterance Sung(string singer, IReadOnlyList<SungWord> words, double reverb = Song.UsualReverb) =>
        new(singer, string.Join(' ', words.Select(static word => word.Text)), Score: SungScore.Write(words, reverb));

    /// <summary>The speaker and the variety of English of a <see cref="Voice"/>.</summary>
    public static (string Speaker, string Culture) ParseVoice(string voice) =>
        Array.Find(Cultures.All, culture => voice.EndsWith($".{culture}", StringComparison.Ordinal)) is { } culture
            ? (voice[..^(culture.Length + 1)], culture)
            : (voice, Cultures.British);

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
