namespace GameEngine;

/// <summary>The sides of triangles that are drawn.</summary>
internal enum Faces
{
    /// <summary>Only front faces.</summary>
    Front,

    /// <summary>Only back faces, as the inverted hull of an outline needs.</summary>
    Back,
    Both,
}
