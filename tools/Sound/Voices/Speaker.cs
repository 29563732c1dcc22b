using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>A speaker of <c>sounds/cast.json</c>.</summary>
public sealed record Speaker
{
    /// <summary>The voices of the recorder's speech model whose mean speaks and sings the recordings; null if they can only be imported.</summary>
    public string? Voice { get; init; }

    /// <summary>The factor by which pitch and formants of the recorded voice are raised.</summary>
    public double Raise { get; init; } = 1;

    /// <summary>The mean pitch of the recorded speech in hertz, which also needs to be higher for a child; 0 keeps that of the voice.</summary>
    public double Pitch { get; init; }

    /// <summary>The strength of a metallic echo, from 0 to 1.</summary>
    [JsonPropertyName("metal")]
    public double MetallicEcho { get; init; }

    /// <summary>The voice of espeak-ng that speaks what has no recording; null for the English one.</summary>
    public string? Espeak { get; init; }

    public bool IsRecorded => Voice != null;
}
