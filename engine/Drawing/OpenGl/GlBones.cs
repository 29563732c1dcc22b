using System;
using System.Numerics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The floating-point texture from which vertex shaders read bone matrices, three texels each.</summary>
/// <remarks>A buffer texture would be simpler, but a software renderer then compiles the skinned shaders again and again.</remarks>
internal sealed unsafe class GlBones
{
    /// <summary>The width of the texture, which has room for 256 bones in a row. It must match boneAt in frame.glsl.</summary>
    private const int Width = 256 * 3;

    private const int InitialHeight = 8;

    private readonly GL _gl;
    private readonly GlTextures _textures;
    private readonly uint _name;
    private int _height;

    public GlBones(GL gl, GlTextures textures)
    {
        _gl = gl;
        _textures = textures;
        _name = gl.GenTexture();
        textures.BindForChange(GlProgram.BoneUnit, _name);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        Allocate(InitialHeight);
    }

    public void Upload(ReadOnlySpan<Vector4> texels)
    {
        _textures.BindForChange(GlProgram.BoneUnit, _name);
        var (fullRows, rest) = Math.DivRem(texels.Length, Width);
        if (fullRows >= _height)
            Allocate((int)BitOperations.RoundUpToPowerOf2((uint)fullRows + 1));
        fixed (Vector4* start = texels)
        {
            _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, Width, (uint)fullRows, PixelFormat.Rgba, PixelType.Float, start);
            _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, fullRows, (uint)rest, 1, PixelFormat.Rgba, PixelType.Float, start + fullRows * Width);
        }
    }

    private void Allocate(int height)
    {
        _height = height;
        _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba32f, Width, (uint)height, 0, PixelFormat.Rgba, PixelType.Float, null);
    }
}
