namespace GameEngine;

/// <summary>One of several sounds that a <see cref="BankCue"/> can play, depending on the event's parameters.</summary>
/// <param name="Sound">The index of the sound in the bank; -1 for silence.</param>
/// <param name="Values">For each of the cue's <see cref="BankCue.PickParameters"/>, the value from which this sound is chosen.</param>
public readonly record struct BankChoice(int Sound, params float[] Values);
