using System.Collections.Generic;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>The ways to speak a text, in the order in which they are tried until the recogniser understands one.</summary>
internal static class Takes
{
    private static readonly Take[] OfSentence = [new(), new() { Speed = 1 }, new() { Speed = 0.95 }, new() { Speed = 0.85 }];

    private static readonly Take[] OfWord =
    [
        new() { FollowsQuestion = true }, new(), new() { Speed = 0.8 }, new() { Speed = 0.95 }, new() { Speed = 1 },
        new() { FollowsQuestion = true, Speed = 1 }, new() { FollowsQuestion = true, Speed = 0.8 },
    ];

    private static readonly Take[] OfBritishWord =
    [
        .. OfWord,
        new() { OpensVowel = true }, new() { OpensVowel = true, FollowsQuestion = true },
        new() { AddedVoice = "bf_emma" }, new() { AddedVoice = "bf_emma", FollowsQuestion = true },
    ];

    public static IReadOnlyList<Take> For(Utterance utterance)
    {
        if (utterance.Text.Contains(' '))
            return OfSentence;
        return utterance.Culture == Cultures.British ? OfBritishWord : OfWord;
    }
}
