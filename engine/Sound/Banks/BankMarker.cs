namespace GameEngine;

/// <summary>A named moment of a part, in frames from its start.</summary>
public readonly record struct BankMarker(int At, string Name);
