/*
 * Picks one of three fixed lists by the utterance's language and by whether its text has a space,
 * then drops the takes with open vowels unless the culture is British. A property that an entry
 * does not set keeps its default from Take, so a plain new() speaks at 0.9 with no other change.
 */
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>The ways to speak a text, in the order in which they are tried until the recogniser understands one.</summary>
internal static class Takes
{
    private static readonly Take[] OfSentence =
    [
        new(), new() { Speed = 1 }, new() { ChangesVowels = true }, new() { Speed = 1.2 }, new() { OpensVowels = true },
        new() { OpensVowels = true, Speed = 1.2 }, new() { FollowsQuestion = true }, new() { AddsClearVoices = true, Speed = 1.2 },
        new() { AddsClearVoices = true },
    ];

    private static readonly Take[] OfWord =
    [
        new() { FollowsQuestion = true }, new(), new() { FollowsQuestion = true, ChangesVowels = true }, new() { ChangesVowels = true },
        new() { Speed = 0.8 }, new() { Speed = 0.95 }, new() { Speed = 1 }, new() { Speed = 1.3 }, new() { FollowsQuestion = true, Speed = 1 },
        new() { FollowsQuestion = true, Speed = 0.8 }, new() { OpensVowels = true },
        new() { OpensVowels = true, FollowsQuestion = true }, new() { AddsClearVoices = true, Speed = 1.2 }, new() { AddsClearVoices = true },
        new() { AddsClearVoices = true, FollowsQuestion = true },
    ];

    /// <summary>
    /// Only the speeds differ, because Voice reads nothing but Speed from a take when the text is
    /// not English.
    /// </summary>
    private static readonly Take[] OfOtherLanguage = [new() { Speed = 0.85 }, new(), new() { Speed = 1 }];

    public static IEnumerable<Take> For(Utterance utterance)
    {
        if (!utterance.SpeaksEnglish)
            return OfOtherLanguage;
        var takes = utterance.Text.Contains(' ') ? OfSentence : OfWord;
        // For other cultures 7 of the 9 sentence takes or 13 of the 15 word takes remain, in the
        // same order.
        return utterance.Culture == Cultures.British ? takes : takes.Where(static take => !take.OpensVowels);
    }
}
