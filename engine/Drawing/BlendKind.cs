namespace GameEngine;

/// <summary>How a shader's pixels join what is there. Its colours have their alpha multiplied in.</summary>
internal enum BlendKind
{
    None,
    Over,

    /// <summary>The same as <see cref="Over"/> for the card: the shader gives out alpha 0.</summary>
    Add,
    Multiply,
}
