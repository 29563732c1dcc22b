namespace GameEngine;

/// <summary>Which sides of triangles are drawn.</summary>
internal enum Faces
{
    Front,

    /// <summary>Back faces only, as an outline hull needs.</summary>
    Back,
    Both,
}
