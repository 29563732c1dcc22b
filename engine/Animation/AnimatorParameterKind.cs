namespace GameEngine;

/// <summary>What an <see cref="AnimatorParameter"/> holds.</summary>
public enum AnimatorParameterKind : byte
{
    Float,
    Int,
    Bool,

    /// <summary>A switch that goes off again when a way uses it.</summary>
    Trigger,
}
