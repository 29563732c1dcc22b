namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>One word that the recogniser heard.</summary>
public sealed class VoiceResult
{
    public string? Word { get; set; }

    public string? PhonemeString { get; set; }
}
