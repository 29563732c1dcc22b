using System.Collections.Generic;
using WrenfoldTools.Sound;

namespace Recorder.Singing;

/// <summary>One way to sing a phrase. If the recogniser misunderstands the usual one, another may be clearer.</summary>
internal sealed record SingingTake
{
    private static readonly SingingTake[] OfPhrase =
    [
        new(), new() { Speed = 1 }, new() { KeepsVowels = true }, new() { FrontsVowels = true }, new() { Speed = 0.8 }, new() { AddedVoices = "bf_emma" },
        new() { AttackShare = 0.2, ReleaseShare = 0.2, GlideShare = 0.4 }, new() { KeepsVowels = true, FrontsVowels = true, AddedVoices = "bf_emma" },
    ];

    private static readonly SingingTake[] OfWord =
    [
        new() { FollowsQuestion = true }, new(), new() { FollowsQuestion = true, ChangesVowels = true }, new() { ChangesVowels = true },
        new() { FollowsQuestion = true, Speed = 1 }, new() { ChangesVowels = true, Speed = 1.2 },
        new() { FollowsQuestion = true, ChangesVowels = true, Speed = 0.8 },
        new() { KeepsVowels = true }, new() { FrontsVowels = true, Speed = 1 }, new() { Speed = 0.8 }, new() { AddedVoices = "bf_emma" },
    ];

    /// <summary>The speed at which the model speaks the phrase.</summary>
    public double Speed { get; init; } = 0.9;

    /// <summary>Whether the phrase answers a short question, which is cut off afterwards. Single words are clearer then.</summary>
    public bool FollowsQuestion { get; init; }

    /// <summary>Whether vowels are changed that are often misheard.</summary>
    public bool ChangesVowels { get; init; }

    /// <summary>Whether the vowels of "short" and "chair" stay as British voices say them. Otherwise American ones say them a little more closely.</summary>
    public bool KeepsVowels { get; init; }

    /// <summary>Whether the vowel of "hat" is American. The British one sounds like "heart" if it is held.</summary>
    public bool FrontsVowels { get; init; }

    /// <summary>Further voices that take part.</summary>
    public string AddedVoices { get; init; } = "";

    /// <summary>The share of a vowel at its start that keeps its length.</summary>
    public double AttackShare { get; init; } = 0.3;

    /// <summary>The share of a vowel at its end that keeps its length.</summary>
    public double ReleaseShare { get; init; } = 0.3;

    /// <summary>The same for a diphthong, which is held on its first sound.</summary>
    public double GlideShare { get; init; } = 0.5;

    /// <summary>The ways to sing a text, in the order in which they are tried until the recogniser understands one.</summary>
    public static IEnumerable<SingingTake> For(Utterance utterance) => utterance.Text.Contains(' ') ? OfPhrase : OfWord;
}
