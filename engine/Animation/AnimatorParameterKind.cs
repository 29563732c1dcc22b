namespace GameEngine;

/// <summary>The types of an <see cref="AnimatorParameter"/>.</summary>
public enum AnimatorParameterKind : byte
{
    Float,
    Int,
    Bool,

    /// <summary>A boolean that is cleared when a transition consumes it.</summary>
    Trigger,
}
