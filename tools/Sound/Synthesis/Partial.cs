using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>A sine in the sound of an instrument. Its source is a list of its values.</summary>
/// <param name="Ratio">Its frequency, relative to the pitch of the note.</param>
/// <param name="Level">Its amplitude at the start.</param>
/// <param name="DecaySeconds">The time in which it decays by 60 dB at middle C; 0 for instruments that are blown or bowed.</param>
[JsonConverter(typeof(PartialConverter))]
public readonly record struct Partial(double Ratio, double Level, double DecaySeconds);
