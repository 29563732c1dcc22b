/*
 * Pairs a recognised word with its phoneme string; either may be null.
 */
namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>One recognised word.</summary>
public sealed class VoiceResult
{
    public string? Word { get; set; }

    public string? PhonemeString { get; set; }
}
