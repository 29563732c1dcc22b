using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>A sine wave in the sound of an instrument. In <c>sounds/instruments.json</c> it is written as a list of these values.</summary>
/// <param name="Ratio">Its frequency, relative to the pitch of the note.</param>
/// <param name="Level">Its amplitude before it decays.</param>
/// <param name="DecaySeconds">The time in which it decays by 60 dB at middle C; 0 for instruments that are blown or bowed.</param>
[JsonConverter(typeof(PartialConverter))]
public readonly record struct Partial(double Ratio, double Level, double DecaySeconds);
