using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>A vertex of triangles that are made anew each frame: interface, text, sprites, particles.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct DrawVertex
{
    public Vector3 Position;
    public Vector2 Uv;

    /// <summary>See <see cref="GameEngine.Color.Packed"/>.</summary>
    public uint Color;

    /// <summary>Free for the shader: the interface keeps its texture page and clip values here.</summary>
    public Vector4 Extra;
}
