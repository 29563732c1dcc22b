namespace GameEngine;

/// <summary>A possible jump from the end of a <see cref="BankPart"/> to any part of the event. It is taken only if all conditions are met.</summary>
/// <param name="Part">The index of the next part.</param>
public readonly record struct BankJump(int Part, params BankCondition[] Conditions);
