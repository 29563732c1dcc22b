namespace GameEngine;

/// <summary>How an <see cref="AnimatorCondition"/> compares.</summary>
public enum Comparison : byte
{
    Equal,
    NotEqual,
    Less,
    Greater,
}
