using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>A vertex of the triangles that are generated in each frame, for UI, text, sprites, particles, lines and trails.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct DrawVertex
{
    public Vector3 Position;
    public Vector2 Uv;

    /// <summary>The colour as <see cref="GameEngine.Color.Packed"/>.</summary>
    public uint Color;

    /// <summary>The same as <see cref="UiVertex.GlyphParameters"/>. Only the glyph shader reads it.</summary>
    public Vector2 GlyphParameters;
}
