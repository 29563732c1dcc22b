namespace GameEngine;

/// <summary>Which sides of triangles are drawn.</summary>
internal enum Faces
{
    Front,

    /// <summary>Only what looks away, as a hull around a thing needs it.</summary>
    Back,
    Both,
}
