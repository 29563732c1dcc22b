namespace GameEngine;

/// <summary>A marker of a <see cref="BankPart"/>, which the program can be notified of.</summary>
/// <param name="At">The time from the start of the part, in frames of <see cref="BankFile.Frequency"/>.</param>
public readonly record struct BankMarker(int At, string Name);
