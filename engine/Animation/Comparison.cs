namespace GameEngine;

/// <summary>The comparison operators of an <see cref="AnimatorCondition"/>.</summary>
public enum Comparison : byte
{
    Equal,
    NotEqual,
    Less,
    Greater,
}
