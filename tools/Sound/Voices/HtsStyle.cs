namespace WrenfoldTools.Sound;

/// <summary>The pitch, the intonation and the clarity with which <see cref="HtsVoice"/> speaks.</summary>
/// <param name="Hertz">The mean pitch.</param>
/// <param name="IntonationRange">The variance of the pitch, relative to that of the recorded speaker.</param>
internal sealed record HtsStyle(double Hertz, double IntonationRange)
{
    /// <summary>The strength of the emphasis on the formants, from 0 to 1.</summary>
    public double FormantEmphasis { get; init; }

    /// <summary>The decibels by which unvoiced fricatives and the release of plosives are louder than in the model, which has averaged them.</summary>
    public double ConsonantDecibels { get; init; }

    /// <summary>Whether to correct the vowels that the model's speaker pronounces unclearly. Songs keep them as they are.</summary>
    public bool CorrectsVowels { get; init; }

    /// <summary>How many times the band in which vowels differ is added. Voice models are muffled there, and background sounds would mask it.</summary>
    public float PresenceGain { get; init; } = 2.5f;
}
