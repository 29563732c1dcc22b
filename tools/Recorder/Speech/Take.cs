namespace Recorder.Speech;

/// <summary>One way to speak a text. If the recogniser misunderstands the usual one, another may be clearer.</summary>
internal sealed record Take
{
    /// <summary>The speed at which the model speaks. Below 0.85 it puts a sound before the first word.</summary>
    public double Speed { get; init; } = 0.9;

    /// <summary>Whether the text answers a short question, which is cut off afterwards.</summary>
    public bool FollowsQuestion { get; init; }

    /// <summary>Whether the clearest voices of the speaker's sex take part.</summary>
    public bool AddsClearVoices { get; init; }

    /// <summary>
    /// Whether an American voice says the vowels of "short" and "bath" openly in British English. That is right where "ball" sounds like "bowl", or "bath"
    /// like "boss", but elsewhere "short" then sounds like "shot".
    /// </summary>
    public bool OpensVowels { get; init; }

    /// <summary>Whether vowels are changed that are often misheard.</summary>
    public bool ChangesVowels { get; init; }
}
