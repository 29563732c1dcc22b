namespace GameEngine;

/// <summary>The way in which the premultiplied output of a shader is blended with the target.</summary>
internal enum BlendKind
{
    None,

    /// <summary>Normal alpha blending.</summary>
    Over,

    /// <summary>
    /// Uses the same blend function as <see cref="Over"/>, because the shader outputs alpha 0. Unlike it, this also blends in an opaque render queue.
    /// </summary>
    Add,
    Multiply,
}
