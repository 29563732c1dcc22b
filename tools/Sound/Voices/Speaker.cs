using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>A speaker of <c>sounds/cast.json</c>: the voice of the recordings, and how the synthetic voice imitates it.</summary>
public sealed record Speaker
{
    /// <summary>The voices of the recorder's speech model whose mean speaks the recordings; null if the speaker is always synthetic.</summary>
    public string? Voice { get; init; }

    /// <summary>The factor by which pitch and formants of the recorded voice are raised.</summary>
    public double Raise { get; init; } = 1;

    /// <summary>The mean pitch of the recorded voice in hertz, which also needs to be higher for a child; 0 keeps that of the voice.</summary>
    public double Pitch { get; init; }

    /// <summary>The strength of a metallic echo, from 0 to 1.</summary>
    [JsonPropertyName("metal")]
    public double MetallicEcho { get; init; }

    /// <summary>The voice of espeak-ng that speaks in place of the English synthetic one, for another language.</summary>
    public string? Espeak { get; init; }

    /// <summary>The mean pitch of the English synthetic voice in hertz.</summary>
    public double Hz { get; init; } = HtsVoice.MeanPitch;

    /// <summary>The factor by which the formants of the English synthetic voice are raised, as those of a child are. The pitch stays.</summary>
    [JsonPropertyName("small")]
    public double FormantShift { get; init; } = 1;

    /// <summary>The factor by which the English synthetic voice speaks more slowly than an adult to adults. Effects can change it.</summary>
    public double DurationStretch { get; init; } = 1.2;

    public bool IsRecorded => Voice != null;

    /// <summary>Describes all that changes synthetic speech and singing, for the keys of cached sounds.</summary>
    public string SyntheticVoice => $"{Espeak} {Hz} {FormantShift} {DurationStretch} {MetallicEcho}";
}
