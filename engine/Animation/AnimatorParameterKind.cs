namespace GameEngine;

/// <summary>What an <see cref="AnimatorParameter"/> holds.</summary>
public enum AnimatorParameterKind : byte
{
    Float,
    Int,
    Bool,

    /// <summary>A boolean that is cleared when a transition consumes it.</summary>
    Trigger,
}
