namespace WrenfoldTools.Sound;

/// <summary>A sound that an event plays for certain values of its parameters.</summary>
/// <param name="Sound">An effect, optionally transposed ("coin +4"), or a speaker with a text ("boy: Yummy!"). Empty if no sound was found.</param>
/// <param name="Values">For each of the cue's parameters, the lowest value with which this sound is played. The next choice ends the range.</param>
public sealed record PlannedChoice(string Sound, params float[] Values);
