namespace Recorder.Speech;

/// <summary>One way to speak a text. If the recogniser misunderstands the usual one, another may be clearer.</summary>
internal sealed record Take
{
    /// <summary>The speed at which the model speaks. Below 0.85 it puts a sound before the first word.</summary>
    public double Speed { get; init; } = 0.9;

    /// <summary>Whether the text answers a short question, which is cut off afterwards.</summary>
    public bool FollowsQuestion { get; init; }

    /// <summary>A voice that takes part in the speaker's own one; null for none.</summary>
    public string? AddedVoice { get; init; }

    /// <summary>Whether an American voice says the vowel of "short" as openly as it is used to. In British English it then sounds like "shot".</summary>
    public bool OpensVowel { get; init; }
}
