namespace GameEngine;

/// <summary>Along which of its object's axes a capsule lies.</summary>
public enum CapsuleAxis
{
    X = 0,
    Y = 1,
    Z = 2,
}
