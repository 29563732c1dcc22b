namespace GameEngine;

/// <summary>Where an event goes on when all conditions hold.</summary>
public readonly record struct BankJump(int Part, params BankCondition[] Conditions);
