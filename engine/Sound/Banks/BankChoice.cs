namespace GameEngine;

/// <summary>A sound for certain values of the choosing parameters; -1 is silence.</summary>
public readonly record struct BankChoice(int Sound, params float[] Values);
