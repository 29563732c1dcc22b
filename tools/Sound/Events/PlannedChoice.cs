namespace WrenfoldTools.Sound;

/// <summary>A sound that an event plays for certain values of its parameters.</summary>
/// <param name="Sound">An effect, optionally transposed ("coin +4"), or a speaker with a text ("boy: Yummy!"). Empty if no sound was found.</param>
/// <param name="Values">A value for each parameter of the cue. A missing value uses the next lower one.</param>
public sealed record PlannedChoice(string Sound, params float[] Values);
