namespace WrenfoldTools.Sound;

/// <summary>A sound that an event plays for certain values of its parameters.</summary>
/// <param name="Sound">An effect, optionally transposed ("coin +4"), or a speaker with a text ("boy: Yummy!"). Empty if no sound was found.</param>
/// <param name="Values">The value of each of the cue's parameters from which this sound is played, up to that of the next choice.</param>
public sealed record PlannedChoice(string Sound, params float[] Values);
