using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Sound;

/// <summary>A text that a speaker says in one variety of English, or in the language of the speaker.</summary>
/// <param name="Speaker">The name of a speaker in <c>sounds/cast.json</c>.</param>
/// <param name="Text">The spoken words, or phonemes between slashes, as in "/s/".</param>
/// <param name="Culture">The variety of English, which is one of <see cref="Cultures.All"/>. Speakers of other languages ignore it.</param>
public sealed partial record Utterance(string Speaker, string Text, string Culture = Cultures.British)
{
    private static readonly HashSet<string> Noises =
        new(StringComparer.OrdinalIgnoreCase) { "aaah", "awooo", "brr", "grr", "hiss", "hmm", "squeak", "waa", "wheee", "zzz" };

    /// <summary>The folder of the recordings in this voice: "narrator.en-UK", or "tutor.es" for a speaker of Spanish.</summary>
    public string Voice => SpeaksEnglish ? $"{Speaker}.{Culture}" : Speaker;

    /// <summary>Whether the speaker speaks English. All others are named after their language, such as "tutor.es".</summary>
    public bool SpeaksEnglish => !Speaker.Contains('.');

    public bool IsPhoneme => Text is ['/', .., '/'];

    /// <summary>Whether the text can be recorded. Single phonemes and noises are always synthetic, because the recorder's voice only speaks words.</summary>
    public bool IsRecordable => !IsPhoneme && !Word().Matches(Text).All(static word => Noises.Contains(word.Value));

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
