namespace GameEngine;

/// <summary>A jump from the end of a <see cref="BankPart"/> to any part of the event, which happens if all conditions are met.</summary>
/// <param name="Part">The index of the next part.</param>
public readonly record struct BankJump(int Part, params BankCondition[] Conditions);
